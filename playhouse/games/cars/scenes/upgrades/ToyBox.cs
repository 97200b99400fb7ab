using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A box whose lid rattles, and from which balls and stars fly when the car falls.</summary>
internal static class ToyBox
{
    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("rattles", new Clip("rattles", 0.5f, Clip.Turn("lid", Clip.ToAndFro(0.5f, 2, -2, 2))) { Loops = true })],
    };

    public static SceneObject Make(string drawing)
    {
        var upgrade = Content.Figure(drawing);
        var toys = new ParticleEmitter
        {
            Sprites = [Content.Art("cars/toy-ball"), Content.Art("cars/toy-ball"), Content.Art("little-star")],
            Order = 1,
            // Left behind on the road, they would be out of the picture at once.
            InWorld = false,
            RateFactor = 4,
            Life = (0.9f, 1.3f),
            Size = (1.7f, 2.4f),
            Spin = (-200, 200),
            Shape = new BoxShape { Size = (1, 0.2f) },
            Velocity = ((-6, 1), (4, 8)),
            Force = (0, -14),
            StartColor = Bursts.RandomPartyColors,
        };
        upgrade.Get<Figure>()!.Part("spill").Add("Toys", toys);
        upgrade.Add(new Sound { clips = [Content.Sound("cars/toys-spill")] });
        upgrade.Add(new BoxShake { particles = toys, anim = upgrade.Add(new Animator(_machine)) });
        return upgrade;
    }
}
