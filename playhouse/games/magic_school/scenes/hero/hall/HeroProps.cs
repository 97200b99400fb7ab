/*
 * Hangs the pictures and particle bursts about the raccoon on its figure, and leaves them inactive
 * until something switches them on. AddTo is the way in: it goes through AddPicture for drawings
 * and through Add for emitters, which Clouds and Stars set up. The dreams are children of the
 * thought cloud and the sleep bubble is a child of the face, so they move with these; the rest
 * sits on the raccoon itself. The names given here are what a movement has to use to find a prop.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What is seen about the raccoon while it arrives and while it is bored. All of it is hidden until a movement shows it.</summary>
internal static class HeroProps
{
    private static readonly string[] _dreams = ["food-donut", "food-ice-cream", "food-cup-cake"];

    /// <summary>
    /// Nothing here checks whether the props are already there, so call it once for a figure. The
    /// figure needs a part called "face" for the sleep bubble.
    /// </summary>
    public static void AddTo(Figure raccoon)
    {
        HeroClipBuilder.AddNearArms(raccoon);
        var body = raccoon.SceneObject;
        AddPicture(body, "thought-1", "thought-dot", at: (2, 2.5f), scale: 0.7f);
        AddPicture(body, "thought-2", "thought-dot", at: (2.3f, 2.85f), scale: 1.1f);
        var cloud = AddPicture(body, "thought", "thought-cloud", at: (2.5f, 4.25f), scale: 1);
        // The dreams lie on the same spot of the cloud, so only one should be shown at a time. The
        // index makes the name: "dream-0" is the donut, "dream-2" the cup cake, and a new order in
        // _dreams changes what a name shows.
        for (var i = 0; i < _dreams.Length; i++)
            AddPicture(cloud, $"dream-{i}", _dreams[i], at: (-0.02f, 0.02f), scale: 0.8f);
        AddPicture(raccoon.Part("face"), "snooze", "sleep-bubble", at: (0.26f, 0.66f), scale: 1);

        Add(body, "poof", at: (0, 0), Clouds());
        Add(body, "poof-stars", at: (0, 0), Stars(22, speed: 6));
        Add(body, "dust", at: (0, 0.4f), Stars(16, speed: 4));
    }

    /// <summary>
    /// Returns the new object so that the cloud can become the parent of the dreams. Order 2 keeps
    /// pictures below the puffs at 3 and the stars at 4.
    /// </summary>
    private static SceneObject AddPicture(SceneObject to, string name, string drawing, Vector3 at, float scale)
    {
        var picture = to.Add(name, at, ReactionProps.Picture(drawing, order: 2));
        picture.Transform.Scale = (scale, scale, 1);
        picture.Active = false;
        return picture;
    }

    private static void Add(SceneObject to, string name, Vector3 at, ParticleEmitter particles) =>
        to.Add(name, at, particles).Active = false;

    /// <summary>
    /// A single burst without a loop. The size curve climbs from 0.2 to 1.2 while the alpha falls
    /// to 0 at the end of life, so a puff swells as it vanishes and doesn't pop out of sight.
    /// </summary>
    private static ParticleEmitter Clouds() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Shape = new RoundShape { Size = (2.4f, 2.4f) },
        Order = 3,
        Loops = false,
        Burst = 34,
        Life = (0.7f, 1.3f),
        Speed = (0.45f, 4.5f),
        Size = (1.4f, 2.6f),
        Turn = (0, 360),
        Spin = (-50, 50),
        StartColor = new Gradient([new(0, Color.Parse("#d3c1f5")), new(0.5f, Color.Parse("#ffd0db")), new(1, Color.Parse("#fff0a8"))]),
        SizeOverLife = Curve.Through((0, 0.2f), (0.2f, 1), (1, 1.2f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.45f, 0.9f), (1, 0)] },
    };

    /// <summary>
    /// The slowest star gets 0.4 of the given speed: 6 gives 2.4 to 6, and 4 gives 1.6 to 4. The
    /// size curve ends at 0, so stars shrink away where the puffs fade, and the force pulls them
    /// down meanwhile.
    /// </summary>
    private static ParticleEmitter Stars(int count, float speed) => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Shape = new RoundShape { Size = (2, 2) },
        Order = 4,
        Loops = false,
        Burst = count,
        Life = (0.6f, 1.1f),
        Speed = (speed * 0.4f, speed),
        Size = (0.4f, 0.9f),
        Turn = (0, 360),
        Spin = (-160, 160),
        StartColor = new Gradient([new(0, Color.Parse("#ffd34e")), new(0.5f, Color.Parse("#ff9fb6")), new(1, Color.Parse("#8fd3f4"))]),
        Force = (0, -5),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1.1f), (0.7f, 0.9f), (1, 0)),
    };
}
