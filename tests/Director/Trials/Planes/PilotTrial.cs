/*
 * Gives MoodsTrial its hero: MakeHero draws the pilot with a plane's hat, adds an animator that
 * runs PilotStateMachine, and hangs the pilot in a seat of its own.
 */
using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials;

/// <summary>The pilot of the planes game.</summary>
internal sealed class PilotTrial : MoodsTrial
{
    private const float Size = 1.4f;

    protected internal override IReadOnlyList<string> Packs => ["planes", "garage", "shared"];

    protected override AnimatorMachine Machine => PilotStateMachine.Machine;

    protected override int Columns => 11;

    protected override SceneObject MakeHero(int number)
    {
        var planes = PlaneTemplates.All;
        // Numbers past the last plane start again with the first hat.
        var pilot = PilotTemplate.Draw(planes[number % planes.Length].Hat);
        pilot.Get<Figure>()!.Part("tail").Active = false;
        pilot.Add(new Animator(Machine));
        pilot.Transform.Scale *= Size;
        var place = new SceneObject("Seat", new SortingGroup { Order = -1 });
        place.Add(pilot, at: (0, 1.8f));
        return place;
    }
}
