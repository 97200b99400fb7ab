/*
 * Time to activate a popup and play one frame, for the slowest popup. All of them are opened in
 * turn over the same menu, each deactivated before the next.
 */
using System.Diagnostics;
using Playhouse.Games.Shapes;
using Stage;

namespace Bench.Limits;

/// <summary>Each popup of the shapes game comes up over its menu for the first time, letters and all.</summary>
internal sealed class ShownPopup : ILimit
{
    public string Name => "the first frame of a popup of the shapes game";
    public double Max => 8;
    public string Unit => "ms";

    public double Measure()
    {
        using var menu = new ShapesMenu();
        var forms = IoC.Resolve<FormManager>()!;
        return PopupTemplates.All.Max(popup =>
        {
            var start = Stopwatch.GetTimestamp();
            forms.Activate(popup.Name);
            menu.Frame();
            var first = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // Half a second with the popup open, outside the clock.
            menu.Play(0.5f);
            forms.Deactivate(popup.Name);
            return first;
        });
    }

    private sealed class ShapesMenu : PlayedScene
    {
        public ShapesMenu()
            : base(ShapesGame.Module, ShapesScenes.MainMenu)
        {
            // FormManager may not resolve yet, hence the null check; once this loop ends, Measure
            // can resolve it.
            while (IsCovered || IoC.Resolve<FormManager>()?.TopForm == null)
                Frame();
            Play(1);
        }

        protected override float FrameTime => HostClock.SteadyFrame;

        protected override Texture? Changing => null;
    }
}
