namespace Playhouse.Shell;

/// <summary>The twinkling star that leads grown-ups to a rating. Nothing of it shows until it is due.</summary>
public static class RateStarButton
{
    private static readonly (string Name, Vector2 Place, float Size, float Time)[] _twinkles =
        [("Twinkle-1", (54, 50), 64, 0.1f), ("Twinkle-2", (-60, -34), 50, 0.5f), ("Twinkle-3", (-36, 58), 42, 1.7f)];

    /// <summary>Makes the star for a canvas in a scene with <see cref="Overlays"/>.</summary>
    /// <param name="place">About 150 pixels a side.</param>
    public static SceneObject Make(LayoutRect place)
    {
        var root = new SceneObject("Rate star", place);
        var star = root.AddRoundButton("Star", "star", LayoutRect.Fill()).Clicks(ScreenIds.StarRateGate.Show).SceneObject;
        foreach (var (name, at, size, _) in _twinkles)
            star.Add(name, LayoutRect.At(Alignment.Center, at, (size, size)), new Image { Sprite = Content.Art("twinkle") });

        var animator = root.Add(new Animator(AnimatorMachine.Reactions(new MachineState("twinkle", Twinkling()))));
        root.Add(new RateStar { _starParts = [star], _animator = animator }).Hide();
        return root;
    }

    private static Clip Twinkling() => new("twinkle", 3,
    [
        Clip.Turn("Star", (0, 0), (0.25f, 9), (0.55f, -7), (0.85f, 4), (1.15f, 0)),
        Clip.Scale("Star", (0, 1), (0.3f, 1.08f), (0.9f, 1)),
        .. _twinkles.Select(t => Clip.Scale(t.Name, (0, 0), (t.Time, 0), (t.Time + 0.35f, 1), (t.Time + 0.9f, 0))),
    ])
    { Loops = true };
}
