/*
 * Moors every boat model in the air with a raccoon and a gull on it, and makes a button for each
 * parameter of their animators. Moored collects the animators in one list, and the buttons are
 * made from the parameters of the first one. A tap on a button goes through the whole list and
 * changes that parameter in each boat, which lets the poses of the fleet be compared side by side.
 */
using Playhouse.Games.Boats;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// All boats in the air, with their raccoons. A tap on a name, such as "tap FastMoving", turns that bool of all their animators over,
/// sets the trigger, or a number to its other end.
/// </summary>
internal sealed class FleetTrial : Trial
{
    private readonly List<Animator> _boats = [];

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
    [
        "boats/water", "boats/hats", "boats/things", "garage/heroes", "shared/figures",
        .. BoatTemplates.All.Select(model => $"boats/{model.Drawing}"),
    ];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", FleetPlaces.MakeCamera());
        foreach (var (i, model) in BoatTemplates.All.Index())
            root.Add(Moored(model), at: FleetPlaces.Of(i));
        // The boats must be made before this, since the names come from the first one's animator;
        // its parameter ids are used for the other boats too. The seventh name is in the middle:
        // index 0 is at X -9.9, index 6 at 0.
        foreach (var (i, parameter) in _boats[0].Parameters.Index())
            AddButton(root, (i - 6) * 1.65f, parameter);
    }

    private SceneObject Moored(BoatModel model)
    {
        var boat = BoatBuilder.Make(model);
        // A static body doesn't fall or drift. The two components are switched off so that the
        // boat's own logic doesn't compete with the values that the buttons set.
        boat.Get<Body>()!.Kind = BodyKind.Static;
        boat.Get<BoatsAnimation>()!.Enabled = false;
        boat.Get<BoatAnimatorSync>()!.Enabled = false;
        _boats.Add(boat.Get<BoatsAnimation>()!.boatsAnimator);
        Seat(boat.Get<BoatDrag>()!);
        return boat;
    }

    /// <summary>A raccoon, and a gull that has landed.</summary>
    private static void Seat(BoatDrag boat)
    {
        boat.heroPosition.SceneObject.Add(HeroTemplates.Of(IslandType.BoatStandart).Make()).Get<Hero>()!.SetOnBoatOrder(true);
        var gull = boat.birdPlace.SceneObject.Add(SeaGulls.MakeVisitor());
        // The gull doesn't fly here, so what would follow from reaching a boat is set on its
        // animator directly.
        gull.Get<BirdFlying>()!.Enabled = false;
        gull.GetBelow<Animator>()!.Set("IsBoatDetected", true);
    }

    private void AddButton(SceneObject root, float x, Parameter parameter) => root.Add(parameter.Name, at: (x, 6.2f),
        new Label { Text = parameter.Name, FontSize = 16, Color = Color.Parse("#5b4048") },
        new BoxCollider { Size = (1.5f, 0.45f) },
        new TapGesture { Tapped = new SceneEvent(() => _boats.ForEach(boat => Change(boat, parameter))) });

    /// <summary>
    /// Reads each boat's own value before it turns it over, so boats that differ go on differing.
    /// </summary>
    private static void Change(Animator boat, Parameter parameter)
    {
        // A number below 1 goes to 1 and anything else to 0: 0.4 becomes 1, and the next tap makes
        // it 0. What is neither number nor bool is set without a value, as a trigger.
        if (parameter.Kind == ParameterKind.Float)
            boat.Set(parameter.Id, boat.GetFloat(parameter.Id) < 1 ? 1f : 0f);
        else if (parameter.Kind == ParameterKind.Bool)
            boat.Set(parameter.Id, !boat.GetBool(parameter.Id));
        else
            boat.Set(parameter.Id);
    }
}
