/*
 * Finds the slowest first frame among the popups of three scenes. LongestOf opens one scene and
 * shows its popups in turn, timing only the activation and the frame after it. ShapesScene returns
 * from its constructor once the scene is ready for that.
 */
using System.Diagnostics;
using Playhouse.Games.Shapes;
using Stage;

namespace Bench.Limits;

/// <summary>Each popup of the shapes game comes up in its scene for the first time, letters and all.</summary>
internal sealed class ShownPopup : ILimit
{
    public string Name => "the first frame of a popup of the shapes game";
    public double Max => 8;
    public string Unit => "ms";

    public double Measure() => new[]
    {
        LongestOf(ShapesScenes.MainMenu, [.. PopupTemplates.All.Select(popup => popup.Name)]),
        LongestOf(ShapesScenes.MainGame, MainGameMenuPopup.TypeName),
        LongestOf(ShapesScenes.ExtraGame, ExtraGameMenuPopup.TypeName),
    }.Max();

    private static double LongestOf(string scene, params string[] popups)
    {
        using var game = new ShapesScene(scene);
        var forms = IoC.Resolve<FormManager>()!;
        return popups.Max(popup =>
        {
            var start = Stopwatch.GetTimestamp();
            forms.Activate(popup);
            game.Frame();
            var first = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // The popup plays on for half a second and is then closed, untimed, so that the next
            // one doesn't open on top of it.
            game.Play(0.5f);
            forms.Deactivate(popup);
            return first;
        });
    }

    private sealed class ShapesScene : PlayedScene
    {
        public ShapesScene(string scene)
            : base(ShapesGame.Module, scene)
        {
            // A FormManager that isn't there yet also gives null here, so the loop waits both for
            // the manager and for its first form.
            while (IsCovered || IoC.Resolve<FormManager>()?.TopForm == null)
                Frame();
            Play(1);
            // Workers unpack sounds meanwhile, which don't go by the game's clock.
            Thread.Sleep(1000);
        }

        /// <summary>
        /// A fixed frame time makes Play cover the same number of frames on a fast machine as on a
        /// slow one.
        /// </summary>
        protected override float FrameTime => HostClock.SteadyFrame;

        protected override Texture? Changing => null;
    }
}
