using Playhouse.Games.Cars;
using Stage;

namespace Director.Trials;

/// <summary>The driver of the cars game.</summary>
internal sealed class DriverTrial : MoodsTrial
{
    protected internal override IReadOnlyList<string> Packs => ["cars", "garage", "shared"];

    protected override AnimatorMachine Machine => DriverStateMachine.Machine;

    protected override SceneObject MakeHero(int number) => Templates.Find(CarWorld.All[number % CarWorld.All.Count].Driver)!.MakeAsleep();
}
