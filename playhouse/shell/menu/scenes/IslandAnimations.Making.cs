namespace Playhouse.Shell;

/// <summary>What moves on each island of the menu, round and round.</summary>
internal static partial class IslandAnimations
{
    /// <summary>The brush paints to and fro along the rainbow.</summary>
    public static Clip Coloring { get; } = new("coloring", 4,
        Clip.Turn("stroke", (0, 24), (1, -24), (2, 6), (2.8f, -24), (4, 24)),
        Clip.Turn("brush", (0, -34), (1.1f, 32), (2.1f, -8), (2.9f, 32), (4, -34)))
    { Loops = true };

    /// <summary>The butterfly flaps softly, tilts its head and blinks.</summary>
    public static Clip Numbers { get; } = new("numbers", 4,
        Clip.Scale("wing*", (0, 1, 1), (1, 0.82f, 1.02f), (2, 1, 1), (3, 0.82f, 1.02f), (4, 1, 1)),
        Clip.Turn("wing-left", (0, 0), (1, -3), (2, 0), (3, -3), (4, 0)),
        Clip.Turn("wing-right", (0, 0), (1, 3), (2, 0), (3, 3), (4, 0)),
        Clip.Turn("head", (0, 4), (2, -4), (4, 4)),
        Clip.Show("eyes", (0, "open"), (2.5f, "closed"), (2.65f, "open")))
    { Loops = true };

    /// <summary>The raccoon stirs the soup, from which steam rises.</summary>
    public static Clip Cooking { get; } = new("cooking", 4,
        Clip.Turn("arm", (0, 7), (1, -3), (2, 7), (3, -3), (4, 7)),
        Clip.Turn("spoon", (0, -4), (1, -14), (2, -4), (3, -14), (4, -4)),
        Clip.Turn("head", (0, -2), (2, 3), (4, -2)),
        Clip.Show("eyes", (0, "open"), (1.6f, "closed"), (1.75f, "open")),
        Clip.Lift("steam-1", Key.Linear(0, 0.1f), Key.Stepped(2.6f, 0.62f), Key.Linear(2.7f, -0.16f), Key.Linear(4, 0.1f)),
        Clip.Fade("steam-1", (0, 1), (1.6f, 1), (2.6f, 0), (2.7f, 0), (3.5f, 1), (4, 1)),
        Clip.Lift("steam-2", Key.Linear(0, 0.36f), Key.Stepped(1.3f, 0.62f), Key.Linear(1.4f, -0.16f), Key.Linear(4, 0.36f)),
        Clip.Fade("steam-2", (0, 1), (0.3f, 1), (1.3f, 0), (1.4f, 0), (2.2f, 1), (4, 1)),
        Clip.Lift("steam-3", Key.Linear(0, -0.16f), Key.Linear(4, 0.62f)),
        Clip.Fade("steam-3", (0, 0), (0.8f, 1), (3, 1), (4, 0)))
    { Loops = true };

    /// <summary>The cat sways in her dress before the twinkling mirror, and the shirt swings on its rail.</summary>
    public static Clip Dressing { get; } = new("dressing", 4,
        Clip.Turn("cat", (0, 3), (2, -3), (4, 3)),
        Clip.Turn("head", (0, 4), (2, -3), (4, 4)),
        Clip.Turn("skirt", (0, -5), (2, 5), (4, -5)),
        Clip.Turn("tail", (0, -4), (2, 6), (4, -4)),
        Clip.Turn("arm", (0, -8), (1.4f, 48), (2, 30), (2.6f, 48), (4, -8)),
        Clip.Show("eyes", (0, "open"), (1.8f, "closed"), (2.2f, "open")),
        Clip.Turn("shirt", (0, 6), (1, -6), (2, 6), (3, -6), (4, 6)),
        Clip.Scale("twinkle-1", (0, 1), (2, 0.3f), (4, 1)),
        Clip.Scale("twinkle-2", (0, 0.3f), (2, 1), (4, 0.3f)))
    { Loops = true };
}
