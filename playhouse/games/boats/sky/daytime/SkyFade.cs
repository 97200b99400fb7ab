/*
 * Drives the four color bands of the sky's material. Change starts a coroutine that reads the
 * colors now on the material and blends them frame by frame into the given palette, in place of a
 * fade still under way. A default palette is remembered beside it, so that a passing tint can be
 * undone by the Change that takes just a duration. Show writes a palette straight to the material.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Fades the colors of the sky into others.</summary>
public sealed class SkyFade : SoleComponent<SkyFade>
{
    /// <summary>The sky, whose material has the shader "Sky".</summary>
    internal Renderer _skySprite = null!;

    private static readonly NameId _top = "_ColorTop";
    private static readonly NameId _midTop = "_ColorMidTop";
    private static readonly NameId _midBot = "_ColorMidBot";
    private static readonly NameId _bot = "_ColorBot";

    /// <summary>
    /// The colors a fade starts from, overwritten at the start of each one.
    /// </summary>
    private readonly SkyColorGradientPalete _currentColors = new();
    /// <summary>
    /// After a call with asDefault this is the caller's own palette, not a copy, so later edits to
    /// that object show in the next fade back.
    /// </summary>
    private SkyColorGradientPalete _defaultColors = new();
    private Coroutine? _activeChangingFade;

    private Material Air => _skySprite.OwnMaterial;

    protected override void OnWake() => Publish();

    /// <summary>
    /// Takes the material's own colors as the ones to return to until a default is set.
    /// </summary>
    protected override void OnStart() => Read(_defaultColors);

    /// <summary>Sets the colors at once.</summary>
    public void Show(SkyColorGradientPalete colors)
    {
        Air.SetColor(_top, colors.toColorTop);
        Air.SetColor(_midTop, colors.toColorMidTop);
        Air.SetColor(_midBot, colors.toColorMidBot);
        Air.SetColor(_bot, colors.tocolorBot);
    }

    /// <param name="asDefault">True for the colors to which later calls without colors return.</param>
    public void Change(float duration, SkyColorGradientPalete colors, bool asDefault)
    {
        // An older fade left running would write its own colors to the same material every frame.
        _activeChangingFade?.Stop();
        _activeChangingFade = StartCoroutine(Fade(duration, colors));
        if (asDefault)
            _defaultColors = colors;
    }

    /// <summary>Fades back to the colors of this time of the day.</summary>
    public void Change(float duration) => Change(duration, _defaultColors, asDefault: false);

    private IEnumerator<Wait> Fade(float duration, SkyColorGradientPalete colors)
    {
        // Reading the material rather than the last target lets a fade that interrupts another go
        // on from the half-blended colors without a jump.
        Read(_currentColors);
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Clock.FrameTime;
            // Grows by time, not by frames: with a duration of 2, it is 0.25 after half a second.
            var share = elapsed / duration;
            Air.SetColor(_top, Color.Lerp(_currentColors.toColorTop, colors.toColorTop, share));
            Air.SetColor(_midTop, Color.Lerp(_currentColors.toColorMidTop, colors.toColorMidTop, share));
            Air.SetColor(_midBot, Color.Lerp(_currentColors.toColorMidBot, colors.toColorMidBot, share));
            Air.SetColor(_bot, Color.Lerp(_currentColors.tocolorBot, colors.tocolorBot, share));
            yield return Wait.NextFrame;
        }
        _activeChangingFade = null;
    }

    /// <summary>
    /// Overwrites the given palette in place; farIsland keeps its value, as it isn't one of the
    /// four bands.
    /// </summary>
    private void Read(SkyColorGradientPalete palette)
    {
        palette.toColorTop = Air.GetColor(_top);
        palette.toColorMidTop = Air.GetColor(_midTop);
        palette.toColorMidBot = Air.GetColor(_midBot);
        palette.tocolorBot = Air.GetColor(_bot);
    }
}
