using Bench.Walks;
using Stage;

namespace Bench.Limits;

/// <summary>From a tap on the arrow until the next page of a picture book is alive, in real time, for the slowest of its pages.</summary>
internal sealed class TurnedPage : ILimit
{
    public string Name => "the next page of a picture book";
    public double Max => 1.7;
    public string Unit => "s from the arrow";
    public int Rounds => 2;

    public double Measure()
    {
        using var app = new RealTimeApp();
        app.WaitForWheel();
        Scenes.Register<OpenedBook>(OpenedBook.Key);
        app.JumpTo(OpenedBook.Key);
        var player = OpenedBook.Open(app);

        var slowest = 0.0;
        while (!player.IsLastPage())
        {
            app.Play(0.5f);
            var start = Clock.RealTime;
            app.Tap("arrow-next");
            app.PlayUntil(() => !player.loading);
            slowest = Math.Max(slowest, Clock.RealTime - start);
        }
        return slowest;
    }
}
