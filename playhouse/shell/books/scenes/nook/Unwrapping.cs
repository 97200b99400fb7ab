using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>While it is switched on, the bow of a present comes loose and its paper falls off. Then the cover has its moment.</summary>
internal sealed class Unwrapping : Component
{
    /// <summary>The present as it lies there, in whose place this plays.</summary>
    internal SceneObject _wrapped = null!;

    private static readonly Clip _comesOff = new("comes off", FairyTailsBook.UnwrapSeconds,
        Clip.Scale("bow", (0, 1), (0.08f, 0.85f), (0.2f, 1.35f), (0.3f, 1.2f)),
        Clip.Move("bow", (0.14f, 0, 0), (0.28f, 0, 0.9f), (0.62f, 0.2f, -2.4f)),
        Clip.Turn("bow", (0.14f, 0), (0.62f, -70)),
        Clip.Fade("bow", (0.42f, 1), (0.62f, 0)),
        Clip.Scale("ribbon", (0.12f, 1), (0.3f, 1.25f)),
        Clip.Fade("ribbon", (0.15f, 1), (0.3f, 0)),
        Clip.Move("paper-left", (0.24f, 0, 0), (0.36f, -0.5f, 0.15f), (0.7f, -1.8f, -1.6f)),
        Clip.Turn("paper-left", (0.24f, 0), (0.7f, 38)),
        Clip.Fade("paper-left", (0.48f, 1), (0.7f, 0)),
        Clip.Move("paper-right", (0.24f, 0, 0), (0.36f, 0.5f, 0.15f), (0.7f, 1.8f, -1.6f)),
        Clip.Turn("paper-right", (0.24f, 0), (0.7f, -38)),
        Clip.Fade("paper-right", (0.48f, 1), (0.7f, 0)));

    public static SceneObject Make(SceneObject wrapped)
    {
        var present = Content.Figure("book-present", Screen.PixelsPerUnit);
        present.Active = false;
        // It falls into the room, in front of the books on both sides.
        present.Add(new SortingGroup { Order = 1 });
        present.Add(new ClipPlayer { First = _comesOff });
        present.Add("Confetti", new ParticleEmitter
        {
            Sprites = [Content.Art("confetti"), Content.Art("little-star")],
            InWorld = false,
            Loops = false,
            StartDelay = 0.22f,
            Burst = 40,
            Life = (0.6f, 0.85f),
            Speed = (2, 6),
            Size = (0.4f, 0.9f),
            Turn = (0, 360),
            Spin = (-300, 300),
            Force = (0, -5),
            StartColor = Bursts.RandomPartyColors,
            SizeOverLife = Curve.Through((0, 1), (0.7f, 0.9f), (1, 0)),
        });
        present.Add(new Unwrapping { _wrapped = wrapped });
        return present;
    }

    protected override void OnEnable() => _wrapped.Active = false;
}
