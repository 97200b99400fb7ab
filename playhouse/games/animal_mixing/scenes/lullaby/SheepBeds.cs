/*
 * Prepares a hidden sleeping sheep for each place around the bed and hands them, with the counter,
 * to a SleepingSheep component. Each sleeper has three levels: an outer object with the position
 * and the pop-in, "Side" with the mirroring, and the figure with the animator and the touch
 * reaction. Activating the outer object is what brings a sheep into view.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Places on and around the bed where the counted sheep sleep.</summary>
internal static class SheepBeds
{
    private const float Size = 0.5f;

    /// <summary>Over the blanket, and below the dark corners of the night.</summary>
    private const int Order = Night.Order - 1;

    private static readonly (float X, float Y, bool IsMirrored)[] _places =
        [(-3.2f, -2.2f, false), (1.2f, -2.2f, true), (-6.5f, -4.7f, true), (-8.4f, -4.3f, true), (-1, -3.1f, false)];

    private static readonly Clip _sleep = new("sleep", 3.4f,
        Clip.Stretch(Clip.Whole, (0, 1), (1.7f, 1.05f), (3.4f, 1)),
        Clip.Turn("head", (0, 13), (1.7f, 10), (3.4f, 13)),
        Clip.Turn("tail", (0, -8)),
        Clip.Show("lids", (0, "closed")))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Begins and ends with the head at 13 degrees and the lids closed, the pose in which the sleep
    /// clip starts.
    /// </summary>
    private static readonly Clip _stir = new("stir", 1.4f,
        Clip.Stretch(Clip.Whole, (0, 1), (0.15f, 0.9f), (0.4f, 1.08f), (0.7f, 1)),
        Clip.Turn("ear-near", (0, 0), (0.2f, 24), (0.4f, -6), (0.6f, 18), (0.9f, 0)),
        Clip.Turn("head", (0, 13), (0.3f, 4), (1, 6), (1.4f, 13)),
        Clip.Show("lids", (0, "closed"), (0.25f, "half"), (0.9f, "closed")));

    public static SleepingSheep Add(SceneObject root, SheepCounter counter)
    {
        var beds = root.Add("Beds", new SortingGroup { Order = Order });
        // The spread runs AddSleeper for every place right here, so the list keeps the order of
        // the places and the names run from Sleeper1 to Sleeper5.
        return beds.Add(new SleepingSheep { _counter = counter, _sheep = [.. _places.Select(AddSleeper)] });

        SceneObject AddSleeper((float X, float Y, bool IsMirrored) place, int i)
        {
            var sheep = Content.Figure("night-sheep", Size);
            foreach (var leg in sheep.Transform.Children.Where(part => part.SceneObject.Name.StartsWith("leg", StringComparison.Ordinal)))
                leg.SceneObject.Active = false;
            foreach (var picture in sheep.GetAllBelow<SpriteRenderer>(Search.All))
                picture.Color = Night.Moonshine;
            sheep.Add(new Animator(AnimatorMachine.Reactions(new("Sleep", _sleep), new MachineState("Stir", _stir))));
            sheep.WithTouchReaction("Stir", "night-snore");
            var bed = beds.Add($"Sleeper{i + 1}", at: (place.X, place.Y), new PopInOnEnable(), new SceneObject("Side", sheep));
            // Mirrored on its own level, so the -1 stays apart from the pop-in above and the
            // clips' stretching below.
            bed.Child("Side")!.Transform.Scale = (place.IsMirrored ? -1 : 1, 1, 1);
            bed.Active = false;
            return bed;
        }
    }
}
