/*
 * Builds the scenery of the theater: the backdrop, three hanging things that swing and play a
 * random note, two curtains and the valance. What hangs is made by Hang, which gives it a sorting
 * group, so that its pieces are layered as one. The curtains open by themselves at the start and
 * later only rustle when touched.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>The painted cloth, the boards and the curtains, and what hangs from above.</summary>
internal static class StageScenery
{
    /// <summary>
    /// Higher orders lie in front: the hanging things are behind the curtains at -10, and the
    /// valance at 30 covers even the footlights at 20.
    /// </summary>
    private const int PropOrder = -12;
    private const int CurtainOrder = -10;
    private const int ValanceOrder = 30;
    private const float Top = 6.1f;

    /// <summary>Between the heroes.</summary>
    private static readonly (string Drawing, Vector2 At)[] _props =
        [("stage-cloud", (-4.25f, 6.95f)), ("stage-sun", (0.45f, 6.95f)), ("stage-moon", (5.15f, 6.9f))];

    private static readonly Clip _swings = new("swings", 2.2f,
        Clip.Turn("prop", (0, 0), (0.25f, 9), (0.75f, -7), (1.2f, 5), (1.65f, -3), (2.2f, 0)),
        Clip.Turn("rays", (0, 0), (1.4f, 108), (1.8f, 108), (2.2f, 108)),
        Clip.Turn("star", (0, 0), (0.3f, -30), (0.8f, 26), (1.3f, -16), (1.8f, 8), (2.2f, 0)),
        Clip.Show("eyes", (0, "open"), (1.9f, null)));

    private static readonly Clip _sways = new("sways", 2.4f, Clip.Turn("prop", (0, 0), (0.6f, 2.5f), (1.8f, -2.5f), (2.4f, 0)));

    /// <summary>As soon as the loading screen is gone.</summary>
    private static readonly Clip _opens = new("opens", 2.2f,
        Clip.Scale("curtain", (0, 3.5f, 1), (0.5f, 3.5f, 1), (1.3f, 0.92f, 1), (1.6f, 1.05f, 1), (1.9f, 0.98f, 1), (2.2f, 1, 1)),
        Clip.Call<TouchReaction>(0.5f, curtain => curtain.Voice.Play()),
        Clip.Turn("tassel", (1, 0), (1.3f, 26), (1.6f, -16), (1.9f, 8), (2.2f, 0)));

    /// <summary>
    /// Begins and ends at scale 1, where the opening leaves the curtain, so neither clip makes it
    /// jump.
    /// </summary>
    private static readonly Clip _rustles = new("rustles", 1.4f,
        Clip.Scale("curtain", (0, 1, 1), (0.2f, 1.1f, 0.995f), (0.5f, 0.95f, 1), (0.8f, 1.04f, 1), (1.1f, 0.99f, 1), (1.4f, 1, 1)),
        Clip.Turn("tassel", (0, 0), (0.2f, 24), (0.55f, -18), (0.9f, 10), (1.2f, -4), (1.4f, 0)));

    public static void AddTo(SceneObject room, SoundItemPlayer notes)
    {
        room.Add("Backdrop", new SpriteRenderer { Sprite = Content.Art("stage"), Order = SortingOrders.Backdrop });
        foreach (var (drawing, at) in _props)
        {
            var prop = Hang(room, drawing, at, PropOrder);
            prop.Add(new TouchReaction { _movement = _swings, _idle = _sways, _reaction = notes.PlayRandomSoundItem });
        }
        foreach (var side in (int[])[-1, 1])
        {
            // The middle is 0.45 * 0.75 = 0.3375, so the curtains hang at -11.3125 and 11.9875.
            var curtain = Hang(room, "stage-curtain", (StageRoom.Middle * 0.75f + side * 11.65f, Top), CurtainOrder);
            // The left one keeps its scale of 1 and the right one gets -1, which mirrors the same
            // drawing.
            curtain.Transform.Scale = (-side, 1, 1);
            curtain.WithTouchReaction(_rustles, "stage-curtain").Add(new CornerTouchFilter());
            // Waits for the start event, and finds the player only then. The clip keeps the
            // curtain 3.5 times as wide until 0.5, when its sound plays and it draws back.
            curtain.Add(new StartEventDispatcher())._started.Add(() => curtain.Get<ClipPlayer>()!.Play(_opens));
        }
        room.Add("Valance", at: (0, Top - 1), new SpriteRenderer { Sprite = Content.Art("stage-valance"), Order = ValanceOrder });
    }

    private static SceneObject Hang(SceneObject room, string drawing, Vector2 at, int order)
    {
        var thing = room.Add(Content.Figure(drawing), at: at);
        thing.Add(new SortingGroup { Order = order });
        return thing;
    }
}
