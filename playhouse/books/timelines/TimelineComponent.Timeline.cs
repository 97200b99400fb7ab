namespace Playhouse.Books;

public sealed partial class TimelineComponent
{
    /// <summary>The keys of one property of one node.</summary>
    internal sealed class Timeline
    {
        /// <summary>In the order of their times.</summary>
        internal readonly TimelineItem[] timeline;

        internal readonly int targetId;
        internal readonly string key;
        internal readonly Action<Timeline, float> updateCallback;

        /// <summary>Null when no node has the id: then it does nothing.</summary>
        internal Node? target;

        /// <summary>The index of the last key that was passed.</summary>
        internal int currentIndex;

        // What its target has, while one of them changes.
        internal Vector3 position;
        internal Vector3 rotation;
        internal Vector3 scale;

        internal Vector3 initialPosition;
        internal Vector3 initialRotation;
        internal Vector3 initialScale;
        internal float initialOpacity;

        public Timeline(int target, string property, List<object?> keys)
        {
            (targetId, key) = (target, property);
            timeline = [.. keys.OfType<List<object?>>().Select(TimelineItem.Read)];
            updateCallback = GetUpdateCallback(property);
        }

        public void FindTarget(Project project)
        {
            currentIndex = 0;
            target = project.Find<Node>(targetId).Alive();
            if (key == "position.z" && target is { cameraComponent: not null, scene.type: not Scene.Type.Scene3D })
                target = null;
        }

        public void Show(float time)
        {
            if (target.Alive() is not { } node || !Find(time))
                return;
            Read(node);
            updateCallback(this, ValueAt(time));
            Write(node, position, rotation, scale);
        }

        /// <summary>Remembers how its target stands now, for <see cref="PutBack"/>.</summary>
        public void Remember()
        {
            if (target.Alive() is not { } node)
                return;
            Read(node);
            initialPosition = position;
            initialRotation = rotation;
            initialScale = scale;
            initialOpacity = node.Opacity;
        }

        public void PutBack()
        {
            if (target.Alive() is not { } node)
                return;
            Write(node, initialPosition, initialRotation, initialScale);
            node.Opacity = initialOpacity;
        }

        /// <summary>Moves <see cref="currentIndex"/> to the last key before a time. False before the first key.</summary>
        private bool Find(float time)
        {
            if (timeline.Length == 0)
                return false;
            if (time < timeline[currentIndex].time)
                currentIndex = 0;
            if (time < timeline[0].time)
                return false;
            while (currentIndex + 1 < timeline.Length && time >= timeline[currentIndex + 1].time)
                currentIndex++;
            return true;
        }

        private float ValueAt(float time)
        {
            var from = timeline[currentIndex];
            if (currentIndex + 1 == timeline.Length)
                return from.value;
            var to = timeline[currentIndex + 1];
            return Calc.Lerp(from.value, to.value, Calc.Clamp01(from.easyCallback((time - from.time) / (to.time - from.time))));
        }

        private void Read(Node node) => (position, rotation, scale) =
            (node.Transform.LocalPosition, Turned(node.localRotation), node.Transform.Scale);

        private static void Write(Node node, Vector3 position, Vector3 rotation, Vector3 scale)
        {
            var isMovedInDepth = node.Transform.LocalPosition.Z != position.Z;
            node.Transform.LocalPosition = position;
            node.localRotation = Turned(rotation);
            node.Transform.Scale = scale;
            if (isMovedInDepth)
                node.player.renderOrderManager.UpdateHierarchy(node);
        }

        /// <summary>The book's editor turns the other way about the first two axes.</summary>
        private static Vector3 Turned(Vector3 angles) => (-angles.X, -angles.Y, angles.Z);
    }
}
