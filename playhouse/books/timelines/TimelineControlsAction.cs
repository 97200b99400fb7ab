/*
 * Ties a timeline to playback controls that stand in the scene. Start looks up the timeline on the
 * target node, finds the controls by their names and hangs the listeners on them; Update then
 * moves the handle while playing. StopPlaying undoes this, and a timeline that is set tells it
 * that there is something to undo. Start calls it first, so a repeated start takes off the earlier
 * listeners before it adds new ones.
 */
namespace Playhouse.Books;

/// <summary>Gives its node's timeline the buttons and the bar that stand on the page for it.</summary>
public sealed partial class TimelineControlsAction : BaseAction
{
    internal TimelineComponent? timeline;

    /// <summary>The handle follows the time.</summary>
    internal bool isPlaying;

    internal Node? playButton;
    internal Node? pauseButton;
    internal Node? stopButton;

    /// <summary>Where the bar can be clicked.</summary>
    internal Node? progressHandler;

    /// <summary>The handle on the bar.</summary>
    internal Node? progressButton;

    internal Node? progressBar;

    /// <summary>The ends of the bar, in its own space.</summary>
    internal Vector3 point0;

    /// <summary>
    /// Both ends count only while progressBar is set, since Find fills the three together.
    /// </summary>
    internal Vector3 point1;

    /// <summary>From the finger to the handle, since it was last pressed.</summary>
    internal Vector3 deltaPosition;

    internal bool resumeAfterDrag;

    public override void Start()
    {
        base.Start();
        StopPlaying();
        timeline = targetNode.Alive()?.Get<TimelineComponent>();
        var controls = scene.ChildrenEnumerator.OfType<Node>().FirstOrDefault(static node => node.data.ContainsKey("timeline_controls"));
        if (timeline == null || controls == null)
            return;
        Find(controls);
        Listen(static (mesh, type, listener) => mesh.AddEvent(type, listener));
        ShowPlayButton(true);
    }

    public override void StopPlaying()
    {
        if (timeline == null)
            return;
        Rewind();
        // Has to run before the fields below are cleared, because Listen reads them to know which
        // meshes to take the listeners off.
        Listen(static (mesh, type, listener) => mesh.RemoveEvent(type, listener));
        timeline = null;
        playButton = pauseButton = stopButton = progressHandler = progressButton = progressBar = null;
        (deltaPosition, resumeAfterDrag) = (default, false);
    }

    public override void Update()
    {
        if (isPlaying)
            MoveHandle();
    }

    /// <summary>To where the time is.</summary>
    private void MoveHandle()
    {
        // With a total of zero there is no share to work out, so the handle stays where it is.
        if (timeline is not { TotalTime: > 0 } || progressButton == null || progressBar == null)
            return;
        var (start, end) = Ends();
        // At time 3 of 12 the share is 0.25, and the handle stands a quarter of the way from start
        // to end. The clamp keeps it on the bar when the time runs past the total.
        progressButton.Transform.Position = start + (end - start) * Calc.Clamp01(timeline.CurrentTime / timeline.TotalTime);
    }

    private void Find(Node controls)
    {
        foreach (var child in controls.children.OfType<Node>())
            switch (child.data.Get("name", ""))
            {
                case "PlayButton": playButton = child; break;
                case "PauseButton": pauseButton = child; break;
                case "StopButton": stopButton = child; break;
                // Needs at least two points; with fewer, progressBar stays null and MoveHandle
                // leaves the handle alone.
                case "ProgressBar" when child.data.GetArray<Vector3>("points") is [var start, var end, ..]:
                    progressBar = child;
                    point0 = start;
                    point1 = end;
                    break;
                case "ProgressStateMask":
                    progressHandler = Part(child, "ProgressHandler");
                    progressButton = Part(child, "ProgressButton");
                    break;
            }
    }

    private static Node? Part(Node above, string name) =>
        above.children.OfType<Node>().FirstOrDefault(node => node.meshComponent != null && node.data.Get("name", "") == name);

    /// <summary>
    /// Adding and removing share this one list, so the two can't drift apart. Controls that are
    /// missing, no longer alive or without a mesh are skipped.
    /// </summary>
    private void Listen(Action<MeshComponent, PointerEventType, Action<PointerEvent>> change)
    {
        With(playButton, PointerEventType.Click, PlayClicked);
        if (playButton != null)
            With(pauseButton, PointerEventType.Click, PauseClicked);
        With(stopButton, PointerEventType.Click, StopClicked);
        With(progressHandler, PointerEventType.Click, ClickOnProgress);
        With(progressButton, PointerEventType.Drag, Drag);
        With(progressButton, PointerEventType.Down, PointerDown);
        With(progressButton, PointerEventType.Up, PointerUp);

        void With(Node? control, PointerEventType type, Action<PointerEvent> listener)
        {
            if (control.Alive()?.meshComponent is { } mesh)
                change(mesh, type, listener);
        }
    }

    /// <summary>
    /// Worked out anew on each call, so the handle keeps to a bar that has moved. The caller has to
    /// make sure that progressBar is set.
    /// </summary>
    private (Vector3 Start, Vector3 End) Ends() =>
        (progressBar!.Transform.ToWorld(point0), progressBar.Transform.ToWorld(point1));
}
