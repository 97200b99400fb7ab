using Director.Trials.Garage;
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Stage;
using SoundsPlayer = Playhouse.Games.Garage.SoundsPlayer;

namespace Director.Trials;

/// <summary>The garage that vehicles share, with a boat in it: ten tools, a sponge, stickers, and the way between them.</summary>
internal sealed class GarageTrial : Trial
{
    private const string Boat = "Boat";

    protected internal override IReadOnlyList<string> Packs => [.. base.Packs, "garage", "cars"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add("Sounds", new SoundsPlayer());
        var walls = root.Add("Walls", new SortingGroup { Order = SortingOrders.Backdrop });
        for (var i = 0; i < 2; i++)
            walls.Add("Wall", at: (i * 19.2f, 0), new SpriteRenderer { Sprite = Art("cars/workshop-wall") });
        root.Add(MakeBoat(), at: (0, 0));

        var conveyor = new GarageAnimations
        {
            time = 1,
            beltSound = Sound("garage/belt"),
            paralaxLayers = [new(walls, ParalaxMethod.XPosition, step: 19.2f)],
        };
        root.AddNavigation(new RacelessGarage(), "cars/race-button", conveyor, PaintCorner.Make(), StickerCorner.Make(Boat));
    }

    private static SceneObject MakeBoat()
    {
        var boat = Figure("transition/boat", scale: 1.15f);
        boat.Add(new SortingGroup { Order = -1 });
        var body = boat.Get<Figure>()!.Part("paint");
        body.Tag = Boat;
        body.Add(new PolygonCollider { IsTrigger = true });
        body.Add(new PaintedBoat());
        return boat;
    }
}
