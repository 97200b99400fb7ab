/*
 * Builds the chameleon in the room and recolors its skin. AddTo collects the sprite renderers
 * whose objects are named as skin parts, gives them the first color and adds a touch reaction that
 * plays the licking clip and calls TakeNextColor. That one steps through a fixed palette, while
 * DressingCelebration hands in a costume's color directly. Both ways meet in TakeOn, which tweens
 * each skin picture.
 */
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>
/// It sits on the folding screen, and takes on the color of the costume that was put on last. A touch gives it another one.
/// </summary>
internal sealed class Chameleon : Component
{
    private const float PalingSeconds = 0.12f;
    private const float ColoringSeconds = 0.35f;

    private static readonly string[] _skinParts = ["tail", "body", "skull"];

    private static readonly Color[] _colors =
        [.. ((string[])["#8ccf5a", "#ff9fb6", "#8fd3f4", "#ffd34e", "#a98be0", "#ff9d4d"]).Select(Color.Parse)];

    private static readonly Clip _licks = new("licks", 1.3f,
        Clip.Turn("head", (0, 0), (0.1f, -9), (0.26f, 10), (0.5f, 4), (0.8f, 0)),
        Clip.Stretch("body", (0, 1), (0.1f, 0.92f), (0.24f, 1.06f), (0.4f, 1)),
        Clip.Show("tongue", (0.12f, "out"), (0.42f, null)),
        Clip.Scale("tongue.out", (0.12f, 0.2f, 1), (0.2f, 1.25f, 1), (0.32f, 1, 1), (0.42f, 0.2f, 1)),
        Clip.Show("lids", (0.45f, "shut"), (1.1f, null)),
        Clip.Turn("tail", (0, 0), (0.2f, 16), (0.5f, -10), (0.8f, 6), (1.1f, 0)));

    private static readonly Clip _blinks = new("blinks", 1.6f,
        Clip.Turn("tail", (0, 0), (0.5f, 9), (1, -4), (1.5f, 0)),
        Clip.Show("lids", (0.4f, "shut"), (0.58f, null)));

    private SpriteRenderer[] _skin = [];
    /// <summary>
    /// Place in the palette reached by touches. TakeOn doesn't change it, so a touch after a
    /// costume's color goes on from the last palette color.
    /// </summary>
    private int _color;

    public static Chameleon AddTo(SceneObject room)
    {
        var figure = room.Add(Content.Figure("dressing-chameleon", scale: 0.9f), at: (-8.15f, 2.12f));
        figure.Add(new SortingGroup { Order = -1 });
        figure.Get<Figure>()!.Part("pupil").Add(new FingerEyeTracker { _reach = 0.09f });
        var chameleon = figure.Add(new Chameleon
        {
            _skin = [.. figure.GetAllBelow<SpriteRenderer>(Search.All).Where(picture => _skinParts.Contains(picture.SceneObject.Name))],
        });
        // Agrees with _color, which starts at 0, so the first touch brings the color at index 1.
        foreach (var picture in chameleon._skin)
            picture.Color = _colors[0];
        figure.Add(new TouchReaction
        {
            _movement = _licks,
            _idle = _blinks,
            _sound = Content.Sound("chameleon-licks"),
            _reaction = chameleon.TakeNextColor,
        });
        return chameleon;
    }

    /// <summary>By way of white: between two colors there may be an ugly one.</summary>
    public void TakeOn(Color color)
    {
        // The second tween starts when the first is done, so a change takes 0.12 + 0.35 = 0.47
        // seconds.
        foreach (var picture in _skin)
            picture.ColorTo(Color.White, PalingSeconds).OnDone(() => picture.ColorTo(color, ColoringSeconds));
    }

    private void TakeNextColor()
    {
        // Wraps around: with six colors, index 5 gives (5 + 1) % 6 = 0.
        _color = (_color + 1) % _colors.Length;
        TakeOn(_colors[_color]);
    }
}
