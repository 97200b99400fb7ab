using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>Says what can be done, once for each step of a flight, and what there is to see.</summary>
internal sealed class FlightVoice : Component
{
    internal Narrator _narrator = null!;

    /// <summary>Seconds of flight, after which a child may want to land.</summary>
    public const float LongFlight = 60;

    /// <summary>The height at which the stars come out.</summary>
    private const float Stars = 62;

    private bool _hasSeenStars;

    protected override void OnStart()
    {
        ListenUntilDestroyed(PlaneTakeoffController.onTakeoffCompleteAction, TellToSteer);
        ListenUntilDestroyed(PlaneLandingController.onLanding, CancelDelays);
    }

    protected override void OnFrame()
    {
        if (_hasSeenStars || PlaneData.instance?.currentPlaneBehaviour is not { } plane || plane.Transform.Position.Y < Stars)
            return;
        _hasSeenStars = true;
        Say("say-stars");
    }

    public void Praise() => Say("say-landed");

    public void PraisePicture() => Say("say-star-picture");

    private void TellToSteer()
    {
        Say("say-steer");
        Delay(() => Say("say-land"), LongFlight);
    }

    private void Say(string line)
    {
        // The child may play another game meanwhile.
        if (SceneObject.ActiveInTree)
            _narrator.SayNext(Content.Sound(line));
    }
}
