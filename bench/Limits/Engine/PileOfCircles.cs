using Stage;

namespace Bench.Limits;

/// <summary>Circles in a heap that never comes to rest: contacts, solver, triggers and transforms.</summary>
internal sealed class PileOfCircles : ILimit
{
    private const int Circles = 500;

    public string Name => $"{Circles} circles in a restless pile";
    public double Max => 2;
    public string Unit => "ms a step";

    public double Measure() => FrameTimer.Measure(root =>
    {
        // Each frame is as long as a physics step.
        Clock.Scale = HostClock.StepTime / HostClock.SteadyFrame;
        root.Add("Trough", new EdgeCollider { Points = [(-5, 20), (-5, 0), (5, 0), (5, 20)] });
        for (var i = 0; i < Circles; i++)
            root.Add("Ball", at: (i % 20 * 0.45f - 4.3f, i / 20 * 0.45f + 0.3f), new CircleCollider { Radius = 0.2f }, new Body(),
                new Jitter());
    });

    private sealed class Jitter : Component
    {
        protected internal override void OnStep() => Get<Body>()!.AddForce((Chance.Range(-1f, 1), 0));
    }
}
