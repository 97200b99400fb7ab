/*
 * Lays out loose things in stretches of 18 along x, beginning at 100, where the boat and the
 * camera are. The local function Add places a template by its distance from that start, and Go
 * moves the camera and its button on by one stretch. Positions are therefore written as multiples
 * of Stretch plus an offset from the middle of the picture.
 */
using Playhouse;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>
/// All that floats, sinks, squeaks and falls at sea, around a boat that rests. "tap Next" shows the next stretch: food and toys, springs,
/// what lies on the ground, the waterspout.
/// </summary>
internal sealed class ThingsTrial : Trial
{
    private const float Start = 100;
    private const float Stretch = 18;

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
    [
        "boats/water", "boats/deep", "boats/things", "boats/animals", "boats/hats", "boats/sailboat",
        "garage/heroes", "shared/figures", "shared/particles",
    ];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", at: (Start, 0), new Camera { Background = Color.Parse("#a6def7") });
        SeaWater.AddTo(root, camera.Transform);
        Seabed.AddTo(root, camera.Transform);
        root.Add("Touches", new SoundsPlayer(),
            new TouchSystem { touchMask = 1 << Layers.LooseThings | 1 << Layers.BackgroundTouch | 1 << Layers.RubberToys });
        AddBoat(root);
        Add(LooseThings.Food[1], x: -7);
        Add(LooseThings.Toys[2], x: -4.5f);
        Add(LooseThings.Toys[0], x: 4.5f);
        Add(LooseThings.Food[3], x: 7);
        // The first springs get 14, 22 and 30, so they stand at 114, 122 and 130, around the
        // camera's second stop at 118.
        foreach (var (i, spring) in Spring.All.Index())
            Add(spring, Stretch - 4 + 8 * i);
        // One stretch further: 32, 40 and on, which is 132 and 140 in the scene, around the third
        // stop at 136.
        foreach (var (i, thing) in SunkenThing.All.Index())
            Add(thing, 2 * Stretch - 4 + 8 * i);
        Add(FallingThing.All[0], 2 * Stretch + 6);
        // 3 * 18 is 54, so the spout stands at 154, in the middle of the picture after three taps.
        Add(new Template("Whirl", Waterspout.Make), 3 * Stretch);
        root.Add("Next", at: (Start, 4.9f), new Label { Text = "Next", FontSize = 30 }, new BoxCollider { Size = (2, 0.6f) },
            new TapGesture { Tapped = new SceneEvent(Go) });

        void Add(Template thing, float x)
        {
            // Made asleep, so that it is moved before it joins the scene. The shift is added to
            // the template's own position, which keeps the height each thing brings along.
            var made = thing.MakeAsleep();
            made.Transform.LocalPosition += new Vector3(Start + x, 0);
            root.Add(made);
        }

        void Go()
        {
            // The button hangs on the root and not on the camera, so it has to be moved by the
            // same step or it would drop out of the picture.
            camera.Transform.Position += new Vector3(Stretch, 0);
            root.Child("Next")!.Transform.Position += new Vector3(Stretch, 0);
        }
    }

    /// <summary>
    /// Puts the hero for the boat's own world on its heroPosition, both still outside the scene,
    /// and adds the boat to the root last.
    /// </summary>
    private static void AddBoat(SceneObject root)
    {
        var boat = BoatBuilder.Make(Sailboat.Model);
        var hero = HeroTemplates.Of(Sailboat.Model.World).MakeAsleep();
        // The order is set from the hero's start event, not here, because the hero is still asleep
        // while the boat is put together.
        hero.Add(new StartEventDispatcher())._started.Add(() => hero.Get<Hero>()!.SetOnBoatOrder(true));
        boat.Get<BoatDrag>()!.heroPosition.SceneObject.Add(hero);
        root.Add(boat, at: (Start, -1));
    }
}
