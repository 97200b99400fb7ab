namespace Playhouse.Services;

/// <summary>Shows which variant of a test the device has, and lets a developer choose another.</summary>
public sealed class AbTestDemo : Component
{
    internal string _abTestName = "";
    internal Label _variantText = null!;

    protected override void OnWake()
    {
        ShowVariant();
        ListenUntilDestroyed(Signals.Get<AbTestInitializedSignal>(), ShowVariant);
    }

    /// <param name="chosen">Its text is the variant, with its platform.</param>
    public void SetAbTestVariant(Label chosen)
    {
        PrefsAbTest.SetAbTestVariant(_abTestName, chosen.Text);
        ShowVariant();
    }

    private void ShowVariant() => _variantText.Text = PrefsAbTest.GetAbTestVariant(_abTestName);
}
