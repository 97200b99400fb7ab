/*
 * Moves the figures of Scene3D scenes with staggered tweens. Exchange conceals those of the old
 * scene and lays the new ones flat through PrepareRevealing; Begin then raises them with
 * RevealObjects. Both runs collect their figures through VisibleNodes and report back after a
 * computed delay, not when the tweens end. The resting rotation and scale come from each node's
 * data, as the live values change along the way.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

// How paper figures rise from a page of the book on the table, and lie down again before it turns.
public sealed partial class SceneSwitch
{
    private const float LyingAngle = -90;
    private const float FadeSeconds = 0.1f;
    private const float TurnSeconds = 0.2f;
    private const float SquashSeconds = 0.15f;

    /// <summary>Seconds from the start of the last figure to the next step of the change.</summary>
    private const float LastSeconds = 0.25f;

    /// <summary>
    /// Keeps a few figures from lying down too slowly: two go 0.25 seconds apart instead of 0.5,
    /// while ten go 0.1 apart.
    /// </summary>
    private const float LongestStep = 0.25f;

    /// <summary>The nodes that stand on their own, from back to front.</summary>
    internal static VisibleNode[] VisibleNodes(Scene scene)
    {
        var found = new List<VisibleNode>();
        Find(scene, null);
        // Equal ones keep their order.
        return [.. found.OrderBy(static one => one.order)];

        void Find(BaseBehaviour above, List<Node>? together)
        {
            // A hidden node takes its whole branch out, as the search doesn't go below it.
            foreach (var node in above.children.Concat(above.instantiatedChildren ?? []).OfType<Node>())
                if (node.Alive() != null && node.visible && node.opacity > 0)
                    Add(node, together);
        }

        void Add(Node node, List<Node>? together)
        {
            if (node.meshComponent == null)
            {
                Find(node, together);
                return;
            }
            // Inside a figure, together is set and gathers the visible meshes at any depth in one
            // flat list. The figure itself stays out of its own list.
            together?.Add(node);
            var children = together ?? [];
            Find(node, children);
            if (together == null)
                found.Add(new VisibleNode(node, OrderOf(node.meshComponent, children), children));
        }
    }

    /// <summary>
    /// A figure whose own mesh is empty is placed by the average Z of its children. One step of
    /// sorting order weighs as much as ten units of Z: order 2 at Z 3 gives 17, order 1 at Z -4
    /// gives 14 and rises first.
    /// </summary>
    private static float OrderOf(MeshComponent mesh, List<Node> children)
    {
        var z = mesh.IsEmpty && children.Count > 0
            ? children.Average(static child => child.Transform.Position.Z)
            : mesh.Transform.Position.Z;
        return 10 * mesh.RendererSortingOrder - z;
    }

    /// <summary>Lays the paper figures of a scene flat, and hides them.</summary>
    private static void PrepareRevealing(Scene scene)
    {
        foreach (var (node, _, _) in FiguresOf(scene))
        {
            node.localRotation = node.localRotation with { X = LyingAngle };
            node.UpdateVisibility(0);
        }
    }

    private void RevealObjects(Scene? scene, Action onComplete)
    {
        var figures = FiguresOf(scene);
        if (figures.Length == 0)
        {
            onComplete();
            return;
        }
        for (var i = 0; i < figures.Length; i++)
            RevealObject(figures[i], (float)i / figures.Length);
        // Four figures start at 0, 0.25, 0.5 and 0.75 seconds, and End comes at 1.
        Delay(End, 1 - 1f / figures.Length + LastSeconds);

        void End()
        {
            // The last one may still swing, and its actions take over now.
            foreach (var (node, _, _) in figures)
                Stand(node);
            onComplete();
        }
    }

    private void ConcealObjects(Scene? scene, Action onComplete)
    {
        var figures = FiguresOf(scene);
        if (figures.Length == 0)
        {
            onComplete();
            return;
        }
        var step = MathF.Min(1f / figures.Length, LongestStep);
        // Runs against the order of rising, so the last figure lies down first. Of four, it starts
        // at 0 and the first one at 0.75 seconds; the next step follows at 1.25.
        for (var i = 0; i < figures.Length; i++)
            ConcealObject(figures[i], (figures.Length - 1 - i) * step);
        Delay(onComplete, figures.Length * step + LastSeconds);
    }

    private static void RevealObject(VisibleNode figure, float delay)
    {
        var node = figure.node;
        TweenUI.Value(FadeSeconds, delay).OnUpdate(node.UpdateVisibility).Start(node);
        TweenRotate.Rotate(node, TurnSeconds, delay).To(RotationOf(node)).Start();
        Squash(node, delay);
    }

    private static void ConcealObject(VisibleNode figure, float delay)
    {
        var node = figure.node;
        // The fade starts 0.1 seconds late, so that it ends together with the turn and the figure
        // is still seen as it begins to fall.
        TweenUI.Value(FadeSeconds, delay + FadeSeconds).From(1).To(0).OnUpdate(node.UpdateVisibility).Start(node);
        TweenRotate.Rotate(node, TurnSeconds, delay).ToX(LyingAngle).Start();
        Squash(node, delay);
    }

    private static void Squash(Node node, float delay)
    {
        var (x, y, z) = ScaleOf(node);
        TweenUI.Scale(node, SquashSeconds, delay).To(x * 0.85f, y * 1.15f, z).PingPong.Start();
    }

    private static void Stand(Node node)
    {
        // The tweens go first, or one that still runs would write over the values set below.
        TweenUI.Stop(node);
        node.localRotation = RotationOf(node);
        node.Transform.Scale = ScaleOf(node);
        node.UpdateVisibility();
    }

    private static VisibleNode[] FiguresOf(Scene? scene) => scene?.type == Scene.Type.Scene3D ? VisibleNodes(scene) : [];

    /// <summary>
    /// Read from the data, because PrepareRevealing has put the lying angle into localRotation by
    /// the time the figure rises.
    /// </summary>
    private static Vector3 RotationOf(Node node) => node.data.Get("rotation", Vector3.Zero);

    private static Vector3 ScaleOf(Node node) => node.data.Get("scale", Vector3.One);
}
