namespace Playhouse.Games.MagicSchool;

/// <summary>Colours the raccoon's fur.</summary>
public sealed class HeroColorChange : Component
{
    internal HeroRendererContainer _heroRenderers = new();
    internal HeroColorContainer _defaultHeroColors = new();
    internal HeroColorContainer _blackHeroColors = new();
    /// <summary>The magic ones, of which chance takes one.</summary>
    internal HeroColorContainer[] _randomHeroColors = [];

    protected override void OnStart()
    {
        Signals.Get<HeroChangeToRandomColorSignal>().AddListener(ChangeToRandomColor);
        Signals.Get<HeroChangeToDefaultColorSignal>().AddListener(ChangeToDefaultColor);
    }

    protected override void OnDestroy()
    {
        Signals.Get<HeroChangeToRandomColorSignal>().RemoveListener(ChangeToRandomColor);
        Signals.Get<HeroChangeToDefaultColorSignal>().RemoveListener(ChangeToDefaultColor);
    }

    /// <summary>Soot, on the fur and on what the raccoon wears.</summary>
    public void ChangeToBlackColor()
    {
        _heroRenderers.UpdateColors(_blackHeroColors);
        Signals.Get<HeroChangeToBlackColorSignal>().Dispatch();
    }

    private void ChangeToRandomColor() => _heroRenderers.UpdateColors(Chance.Pick(_randomHeroColors));

    private void ChangeToDefaultColor() => _heroRenderers.UpdateColors(_defaultHeroColors);
}
