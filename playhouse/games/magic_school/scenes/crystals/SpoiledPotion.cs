/*
 * Puts together the potion of the wrong ending, switched off, and lets one clip of 5.5 seconds
 * drive all that follows once it is shown. AddTo adds a cloud, four bubbles and a WrongPotion to
 * the figure and hands it the clip from Hiccups. The hiccups come at 0.8, 1.6 and 3.1 seconds;
 * Hop, Squash, CorkAt and Rises turn such moments into keys, and the clip's timed calls to
 * WrongPotion and the sound player keep step with them. The clip reaches parts by name, so the
 * names given in AddTo and those in the clip must agree.
 */
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The ending after a wrong formula: a potion that has the hiccups, and laughs about them.</summary>
internal static class SpoiledPotion
{
    private const int Order = 120;
    private const int Bubbles = 4;
    private const float Size = 1.6f;
    private const float CloudSize = 0.9f;

    private static readonly Vector2 _place = (1, -2.9f);

    public static SceneObject AddTo(SceneObject room, SoundPlayer sounds)
    {
        var potion = CrystalsRoom.Figure("spoiled");
        potion.Name = "Spoiled potion";
        // Off before the room gets it, so that the clip waits until the returned object is made
        // active.
        potion.Active = false;
        potion.Transform.Scale = Vector3.One * Size;
        potion.Add(new SortingGroup { Order = Order });
        // Orders -1 here and 1 for the bubbles count within the sorting group, which as a whole
        // stands at 120.
        var cloud = potion.Add("cloud", at: (0, 1.02f), new SpriteRenderer { Sprite = CrystalsRoom.Art("puff-cloud"), Order = -1 });
        cloud.Transform.Scale = Vector3.One * CloudSize;
        // Hiccups has one Rises call for each bubble, with the indices 0 to 3: change this count
        // and those calls together.
        for (var i = 0; i < Bubbles; i++)
            potion.Add($"bubble-{i}", at: (0, 2.5f), new SpriteRenderer { Sprite = CrystalsRoom.Art("hiccup"), Order = 1 });

        // The clip calls this component by its type: at each hiccup for the sound, and at 5.45
        // seconds to report the end. By then the last part, the flask, has shrunk to nothing, at
        // 5.42.
        var wrong = new WrongPotion { _roundPotionsScreen = SchoolScreens.RoundPotions };
        wrong._onPotionsWrong.Add(() => sounds.Play(CrystalsSound.Hiccup));
        potion.Add(wrong);
        potion.PlayWhenShown(Hiccups(sounds));
        return room.Add(potion, at: _place);
    }

    /// <summary>Two small ones; then it holds its breath, and the third sends the cork up to the ceiling.</summary>
    private static Clip Hiccups(SoundPlayer sounds) => new("hiccups", 5.5f,
    [
        Scale("cloud", (0, 0), (0.18f, 1.1f), (0.34f, 1), (5.1f, 1), (5.4f, 0)),
        Turn("cloud", (0, -8), (2.7f, 6), (5.4f, -6)),
        Scale("shadow", (0, 0), (0.3f, 1), (5.1f, 1), (5.4f, 0)),
        Lift("flask", [(0, 0), .. Hop(0.8f, 0.22f), .. Hop(1.6f, 0.34f), .. Hop(3.1f, 0.7f), (5.4f, 0)]),
        Scale("flask", [(0, 0), (0.2f, 1.1f, 0.9f), (0.34f, 0.95f, 1.06f), (0.5f, 1), .. Squash(0.8f), .. Squash(1.6f),
            (2.2f, 1), (2.5f, 1.1f, 1.02f), .. ToAndFro(0.5f, 5, (1.11f, 1.02f), (1.14f, 1.04f), at: 2.55f), .. Squash(3.1f),
            (5.1f, 1), (5.2f, 1.08f), (5.42f, 0)]),
        Turn("flask", [(0.8f, 0), (0.95f, 7), (1.2f, 0), (1.6f, 0), (1.75f, -9), (2.05f, 0), (3.1f, 0), (3.4f, 12), (3.75f, -4), (4.1f, 0),
            .. ToAndFro(0.9f, 4, 0, 5, at: 4.15f)]),
        Move("cork", [.. CorkAt(0.8f, 0.25f, 0.3f), .. CorkAt(1.6f, 0.5f, 0.4f), (3.1f, 0, 0), (3.55f, 0.3f, 2.6f), (4.05f, 0, 0.62f),
            (4.12f, 0, 0)]),
        Scale("cork", (0, 0), (0.2f, 1), (5.1f, 1), (5.3f, 0)),
        Turn("cork", (0.8f, 0), (0.95f, 14), (1.15f, 0), (1.6f, 0), (1.8f, -22), (2, 0), (3.1f, 0), (4.05f, 720)),
        Turn("brew", (0.8f, 0), (0.95f, 9), (1.3f, -5), (1.6f, 0), (1.75f, -11), (2.1f, 5), (3.1f, 0), (3.3f, 13), (3.8f, -8), (4.2f, 0)),
        Scale("cheek*", (2.2f, 1), (2.5f, 1.5f), (3.08f, 1.6f), (3.2f, 1)),
        Scale("eyes", (0.75f, 1), (0.85f, 1.2f), (1.2f, 1), (1.55f, 1), (1.65f, 1.25f), (2, 1), (3.1f, 1), (3.2f, 1.3f), (3.9f, 1)),
        Show("lids", (0, "open"), (0.4f, "shut"), (0.5f, "open"), (2.2f, "squint"), (3.1f, "open"), (4.1f, "shut")),
        Show("mouth", (0, "flat"), (0.8f, "o"), (1.2f, "flat"), (1.6f, "o"), (2.1f, "flat"), (3.1f, "o"), (4.1f, "grin")),
        .. Rises(0, from: 0.84f, size: 0.5f, to: (0.7f, 1.3f)),
        .. Rises(1, from: 1.64f, size: 0.7f, to: (-0.8f, 1.2f)),
        .. Rises(2, from: 3.14f, size: 1, to: (-0.9f, 1.5f)),
        .. Rises(3, from: 3.24f, size: 0.75f, to: (0.95f, 1.1f)),
        Call<WrongPotion>(0.8f, potion => potion.PlayWrongPotionsSound()),
        Call<WrongPotion>(1.6f, potion => potion.PlayWrongPotionsSound()),
        Call<WrongPotion>(3.1f, potion => potion.PlayWrongPotionsSound()),
        Call(3.12f, () => sounds.Play(CrystalsSound.CorkPops)),
        Call(4.15f, () => sounds.Play(CrystalsSound.Giggle)),
        Call<WrongPotion>(5.45f, potion => potion.OnAnimationcomplete()),
    ]);

    /// <summary>
    /// A slight dip, the top after 0.2 seconds, the floor again after 0.38. Hop(0.8f, 0.22f) is
    /// highest at 1.0 and lands at 1.18.
    /// </summary>
    private static Key[] Hop(float at, float height) => [(at, 0), (at + 0.06f, -0.02f), (at + 0.2f, height), (at + 0.38f, 0)];

    /// <summary>
    /// Broad and low at the start, slim near the top of the hop, broad again just after landing.
    /// The first key lies 0.04 seconds before the hiccup, so keys listed ahead of it must end
    /// earlier: Squash(3.1f) begins at 3.06.
    /// </summary>
    private static Key[] Squash(float at) =>
        [(at - 0.04f, 1), (at + 0.04f, 1.1f, 0.9f), (at + 0.18f, 0.93f, 1.08f), (at + 0.4f, 1.08f, 0.92f), (at + 0.52f, 1)];

    /// <summary>
    /// The top comes halfway through the time: CorkAt(1.6f, 0.5f, 0.4f) is 0.5 up at 1.8 and back
    /// in its place at 2.0.
    /// </summary>
    private static Key[] CorkAt(float at, float height, float seconds) =>
        [(at, 0, 0), (at + seconds / 2, 0.05f, height), (at + seconds, 0, 0)];

    /// <summary>
    /// The bubble keeps size 0 until its moment, then grows, swells and bursts within a hundredth
    /// of a second. With from 0.84 and size 0.5 it measures 0.5 at 1.04, 0.55 at 2.04 and 0.7 at
    /// 2.14, and is gone at 2.15.
    /// </summary>
    private static ClipItem[] Rises(int bubble, float from, float size, Vector2 to)
    {
        var name = $"bubble-{bubble}";
        // Nearly half the way is done in the first 0.3 seconds, the rest takes a whole second: the
        // bubble shoots out and then drifts.
        return
        [
            Scale(name, (0, 0), (from, 0), (from + 0.2f, size), (from + 1.2f, size * 1.1f), (from + 1.3f, size * 1.4f),
                (from + 1.31f, 0)),
            Move(name, (from, 0, 0), (from + 0.3f, to.X * 0.5f, to.Y * 0.45f), (from + 1.3f, to.X, to.Y)),
        ];
    }
}
