/*
 * Builds the row of lamps with the chick in its middle, and the notes they play. AddNotes comes
 * first, because AddTo needs its player, which StageScenery shares for the things that hang above.
 * A lamp's place in _colors decides its color, its name, its position and its note, so these four
 * stay in step. The chick repeats whatever that player played last.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Eight lamps at the edge of the stage, which sing a scale, and a chick that conducts them.</summary>
internal static class Footlights
{
    private const int Order = 20;
    private const float Edge = -5.97f;
    private const float Distance = 2.15f;

    /// <summary>
    /// Their number is the number of lamps. Keep it even: with seven, three would stand on the left
    /// of the chick and four on the right.
    /// </summary>
    private static readonly string[] _colors = ["#ff8a7e", "#ffb168", "#ffe27a", "#b5e58a", "#8fe3cb", "#9fd8f7", "#a9b4f2", "#e3b3f2"];

    /// <summary>
    /// The shine has the same keys as the bulb, so that it stays on the glass; change both
    /// together.
    /// </summary>
    private static readonly Clip _sings = new("sings", 1,
        Clip.Stretch("shell", (0, 1), (0.07f, 0.86f), (0.2f, 1.12f), (0.36f, 0.96f), (0.5f, 1)),
        Clip.Lift("bulb", (0, 0), (0.16f, 0.16f), (0.6f, 0.1f), (0.9f, 0)),
        Clip.Lift("shine", (0, 0), (0.16f, 0.16f), (0.6f, 0.1f), (0.9f, 0)),
        Clip.Scale("glow", (0, 1), (0.12f, 1.7f), (0.6f, 1.5f), (1, 1)),
        Clip.Show("eyes", (0, "open"), (0.95f, null)),
        Clip.Show("mouth", (0, "sing"), (0.7f, null)));

    private static readonly Clip _breathes = new("breathes", 1.4f,
        Clip.Stretch("shell", (0, 1), (0.7f, 1.05f), (1.4f, 1)),
        Clip.Scale("glow", (0, 1), (0.7f, 1.15f), (1.4f, 1)));

    /// <summary>
    /// The wings beat at 0.12, 0.6 and 1.08, evenly 0.48 apart, with opposite signs for left and
    /// right.
    /// </summary>
    private static readonly Clip _conducts = new("conducts", 1.5f,
        Clip.Lift("body", (0, 0), (0.14f, 0.1f), (0.28f, 0), (0.42f, 0.07f), (0.56f, 0)),
        Clip.Turn("wing-right", (0, 0), (0.12f, 42), (0.36f, -14), (0.6f, 40), (0.84f, -14), (1.08f, 36), (1.4f, 0)),
        Clip.Turn("wing-left", (0, 0), (0.12f, -42), (0.36f, 10), (0.6f, -40), (0.84f, 10), (1.08f, -36), (1.4f, 0)),
        Clip.Turn("tuft", Clip.ToAndFro(1.4f, 4, 0, 14)),
        Clip.Show("eyes", (0, "happy"), (1.3f, null)),
        Clip.Show("beak", (0, "open"), (0.5f, null), (0.6f, "open"), (1, null)));

    private static readonly Clip _looksAround = new("looks-around", 1.8f,
        Clip.Turn("body", (0, 0), (0.3f, 5), (0.8f, 5), (1.1f, -5), (1.5f, -5), (1.8f, 0)),
        Clip.Turn("wing-right", (0.9f, 0), (1.1f, 24), (1.25f, 6), (1.4f, 24), (1.7f, 0)),
        Clip.Show("eyes", (0.75f, "happy"), (0.87f, null)));

    /// <summary>
    /// Has to stay below _colors: static initializers run from top to bottom, and above it the
    /// array would still be null. The names run from "lamp-1" to "lamp-8".
    /// </summary>
    public static string[] Lamps { get; } = [.. Enumerable.Range(1, _colors.Length).Select(number => $"lamp-{number}")];

    /// <summary>From the lowest to the highest.</summary>
    public static SoundItemPlayer AddNotes(SceneObject room)
    {
        var notes = room.Add("Notes");
        // The items are in the order of Lamps, which lets AddLamp play its note by its own index.
        return notes.Add(new SoundItemPlayer
        {
            _soundPlayer = notes.Add(new SoundPlayer { _track = "Effects" }),
            _soundItems = [.. Lamps.Select(lamp => notes.AddSoundItem(DressingSounds.Notes, lamp))],
        });
    }

    /// <returns>The lamps, from the lowest to the highest.</returns>
    public static TouchReaction[] AddTo(SceneObject room, SoundItemPlayer notes)
    {
        // It echoes the last lamp.
        var conductor = Stand(room, "stage-conductor", 0);
        conductor.Add(new TouchReaction { _movement = _conducts, _idle = _looksAround, _reaction = notes.RepeatLastSoundItem });
        return [.. _colors.Select((_, i) => AddLamp(room, i, notes))];
    }

    private static TouchReaction AddLamp(SceneObject room, int index, SoundItemPlayer notes)
    {
        // With eight lamps half is 4. Lamps 0 to 3 get the steps -4 to -1, and lamps 4 to 7 get 1
        // to 4, because the added 1 skips step 0, where the chick stands. Lamp 0 is thus 4 * 2.15
        // = 8.6 to the left of the middle, and lamp 7 as far to the right.
        var half = _colors.Length / 2;
        // The chick is between the halves.
        var lamp = Stand(room, "stage-lamp", (index < half ? index - half : index - half + 1) * Distance);
        lamp.Name = Lamps[index];
        var figure = lamp.Get<Figure>()!;
        // Only the light is colored; the shell and the face keep the colors of the drawing.
        foreach (var part in (string[])["glow", "bulb"])
            foreach (var picture in figure.Part(part).GetAllBelow<SpriteRenderer>())
                picture.Color = Color.Parse(_colors[index]);
        return lamp.Add(new TouchReaction { _movement = _sings, _idle = _breathes, _reaction = () => notes.PlayAtIndex(index) });
    }

    private static SceneObject Stand(SceneObject room, string drawing, float x)
    {
        var thing = room.Add(Content.Figure(drawing, 0.8f), at: (StageRoom.Middle + x, Edge));
        thing.Add(new SortingGroup { Order = Order });
        return thing;
    }
}
