/*
 * Measures how long a provider takes to set up one task of 20 answers. The art is loaded first,
 * over as many frames as it needs, so no loading falls into the time. Then tasks are made and
 * cleared in turn, and the mean is taken over the second hundred.
 */
using System.Diagnostics;
using Playhouse.Gameplay;
using Stage;

namespace Bench.Limits;

/// <summary>The answers of a task as they appear, all in one frame: drawn animals that can be carried and chosen.</summary>
internal sealed class DraggableAnswers : ILimit
{
    private const int Answers = 20;
    private const int WarmUpTasks = 100;
    private const int Tasks = 100;

    public string Name => $"making {Answers} answers that can be dragged";
    public double Max => 8;
    public string Unit => "ms";

    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        var art = Content.Load("animal_mixing/homes");
        while (!art.Done)
            host.Frame();

        var root = Scenes.Active.Root;
        var provider = root.Add(new TaskVisualIdentifierProvider { _rootTransform = root.Transform });
        // One identifier is repeated for all answers, so they share a single template, whose
        // figures come from MakeRabbit.
        var task = new VisualBaseGameplayData(Enumerable.Repeat(new VisualIdentifierData(1, new Template("Rabbit", MakeRabbit)), Answers));
        var spent = TimeSpan.Zero;
        // Rounds -100 to -1 only warm up, and 0 to 99 are added to the time.
        for (var i = -WarmUpTasks; i < Tasks; i++)
        {
            var start = Stopwatch.GetTimestamp();
            provider.InitialProvider(task);
            if (i >= 0)
                spent += Stopwatch.GetElapsedTime(start);
            // Clearing the answers and the frame after it come once the time is taken, and each
            // round starts without the answers of the last.
            provider.Dispose();
            host.Frame();
        }
        return spent.TotalMilliseconds / Tasks;
    }

    private static SceneObject MakeRabbit()
    {
        var rabbit = Content.Figure("animal_mixing/home-rabbit");
        rabbit.Add(new CircleCollider());
        rabbit.Add(new ObjectIdentifier { _identifiersData = 1 });
        var invoker = rabbit.Add(new TaskActionInvoker());
        rabbit.Draggable()._released.Add(_ => invoker.DoAction());
        return rabbit;
    }
}
