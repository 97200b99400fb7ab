using Playhouse.Games.Shapes;
using Stage;

namespace Director.Trials;

/// <summary>What popups find in their game, for as long as the trial is open.</summary>
internal sealed class PopupServices : Component
{
    private readonly FormManager _forms = FormManager.GetInstance(new FormSettings { _items = [.. PopupTemplates.All] });

    protected internal override void OnWake()
    {
        var config = new Config();
        var statistics = new StatisticManager();
        SceneObject.Add(new PopupsContainer());
        IoC.AddInstance(_forms);
        IoC.AddInstance(config);
        IoC.AddInstance(statistics);
        IoC.AddInstance(new RatingManager(statistics, config));
    }

    protected internal override void OnFrame()
    {
        if (Touches.TakeBack() && Pointers.Enabled)
            PopupsContainer.HideActive();
    }

    protected internal override void OnDestroy()
    {
        _forms.ClearPool();
        _forms.DestroyAll();
        IoC.Init();
    }
}
