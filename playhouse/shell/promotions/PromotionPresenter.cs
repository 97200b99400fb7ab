namespace Playhouse.Shell;

/// <summary>Shows what is promoted each time that its page is opened.</summary>
public sealed class PromotionPresenter : Component
{
    internal AdComponentBase _view = null!;

    protected override void OnEnable() => _view.Show();

    protected override void OnDisable() => _view.Hide();
}
