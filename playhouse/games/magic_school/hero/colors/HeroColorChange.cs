namespace Playhouse.Games.MagicSchool;

/// <summary>Colors the raccoon's fur.</summary>
public sealed class HeroColorChange : Component
{
    internal HeroRendererContainer _heroRenderers = new();
    internal HeroColorContainer _defaultHeroColors = new();
    internal HeroColorContainer _blackHeroColors = new();

    /// <summary>The magic ones, of which chance takes the next.</summary>
    internal HeroColorContainer[] _randomHeroColors = [];
    internal readonly SceneEvent _painted = new();

    private URandom? _order;

    protected override void OnStart()
    {
        ListenUntilDestroyed(Signals.Get<HeroChangeToRandomColorSignal>(), ChangeToRandomColor);
        ListenUntilDestroyed(Signals.Get<HeroChangeToDefaultColorSignal>(), ChangeToDefaultColor);
    }

    /// <summary>Soot, on the fur and on what the raccoon wears.</summary>
    public void ChangeToBlackColor()
    {
        Paint(_blackHeroColors);
        Signals.Get<HeroChangeToBlackColorSignal>().Dispatch();
    }

    /// <summary>Never the same twice in a row, or a splash would seem to do nothing.</summary>
    private void ChangeToRandomColor()
    {
        _order ??= new URandom(0, _randomHeroColors.Length - 1);
        Paint(_randomHeroColors[_order.Next()]);
    }

    private void ChangeToDefaultColor() => Paint(_defaultHeroColors);

    private void Paint(HeroColorContainer colors)
    {
        _heroRenderers.UpdateColors(colors);
        _painted.Raise();
    }
}
