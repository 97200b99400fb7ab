using Playhouse.Games.MagicSchool;
using Stage;

namespace Bench.Fixtures;

/// <summary>The magic school's flight on the broom, from the moment in which the raccoon can be steered.</summary>
internal sealed class SchoolFlight : PlayedScene
{
    public SchoolFlight()
        : base(MagicSchoolGame.Module, "FlightOnBroom")
    {
        while (IsCovered || MSScenesManager.instance is not { CurrentSceneName: SceneName.FlightOnBroom, IsLoading: false })
            Frame();
        Play(2);
        Tap("food-cake");
        PlayUntil(() => FlightEvents.instance!.IsFlying);
    }

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => null;
}
