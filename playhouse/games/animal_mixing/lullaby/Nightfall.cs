namespace Playhouse.Games.AnimalMixing;

/// <summary>As the darkness grows, the room's night picture comes over the evening's, and the furniture takes on moonlight.</summary>
internal sealed class Nightfall : Component
{
    internal LullabySceneEffects _effects = null!;

    /// <summary>The room in the evening. It is switched off while the night hides it.</summary>
    internal Renderer _evening = null!;
    internal Renderer[] _nightPictures = [];

    /// <summary>Furniture, each with the color that tints it at night.</summary>
    internal (Renderer Picture, Color Tint)[] _moonlit = [];

    private float _shown;

    protected override void OnWake() => Show(0);

    protected override void OnLateFrame()
    {
        var night = Calc.Clamp01(_effects.blackOut.Color.A / LightsOff.Darkness);
        if (night != _shown)
            Show(night);
    }

    private void Show(float night)
    {
        _shown = night;
        _evening.Enabled = night < 1;
        _effects.blackOut.Enabled = night > 0;
        foreach (var picture in _nightPictures)
        {
            picture.Enabled = night > 0;
            picture.Color = Color.White.WithAlpha(night);
        }
        foreach (var (picture, tint) in _moonlit)
            picture.Color = Color.Lerp(Color.White, tint, night);
    }
}
