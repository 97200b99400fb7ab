namespace Playhouse.Books;

public sealed partial class TimelineComponent
{
    /// <summary>A vector clip: where each of its shapes is in each frame.</summary>
    internal sealed partial class SwfData
    {
        /// <summary>Pixels of a clip in a unit of the book.</summary>
        private const float PixelsPerUnit = 50;

        internal readonly int framesCount;
        internal readonly float frameRate;

        /// <summary>The depths of the rearmost and of the frontmost shape.</summary>
        internal readonly int minDepth;
        internal readonly int maxDepth;

        internal readonly Character[] characters;

        /// <summary>The timelines of all characters.</summary>
        internal readonly Timeline[] timelines;

        /// <summary>The frame that shows; -1 for none.</summary>
        internal int currentFrame = -1;

        public SwfData(Table clip)
        {
            framesCount = clip.GetInt("frames", 0);
            frameRate = clip.GetFloat("frameRate", 0);
            minDepth = maxDepth = clip.GetInt("maxDepth", 0);
            var records = clip.GetTables("characters").ToArray();
            characters = Array.ConvertAll(records, static record => new Character(record));
            var made = new List<Timeline>();
            var counts = new Dictionary<int, int>();
            foreach (var (record, character) in records.Zip(characters))
                foreach (var frames in (record["timelines"] as List<object?> ?? []).OfType<List<object?>>())
                {
                    var id = record.GetInt("id", 0);
                    var further = counts[id] = counts.GetValueOrDefault(id, -1) + 1;
                    made.Add(new Timeline(further == 0 ? $"{id}" : $"{id}_{further}", character, frames));
                }
            timelines = [.. made];
            foreach (var frame in timelines.SelectMany(static timeline => timeline.frames).OfType<Frame>())
                (minDepth, maxDepth) = (Math.Min(minDepth, frame.depth), Math.Max(maxDepth, frame.depth));
        }

        /// <summary>Lets the next call of <see cref="Show"/> place the shapes anew, even for the same frame.</summary>
        public void Forget() => currentFrame = -1;

        /// <summary>Each shape is a node below the component's, with the name of its timeline.</summary>
        public void FindShapes(Node above)
        {
            var nodes = new Dictionary<string, Node>();
            PopulateNodes(above, nodes);
            foreach (var timeline in timelines)
                if (nodes.GetValueOrDefault(timeline.name)?.meshComponent is { } mesh)
                    timeline.meshComponent = mesh;
            Forget();
        }

        public void Show(int frame)
        {
            if (frame == currentFrame)
                return;
            currentFrame = frame;
            foreach (var timeline in timelines)
                if (timeline.meshComponent.Alive() is { } mesh)
                    Place(mesh, timeline.character, timeline.GetFrame(frame));
        }

        /// <summary>Collects all nodes below one by their names. Of several with the same name, the first counts.</summary>
        internal static void PopulateNodes(Node above, Dictionary<string, Node> names)
        {
            foreach (var child in above.children.OfType<Node>())
            {
                names.TryAdd(child.data.Get("name", ""), child);
                PopulateNodes(child, names);
            }
        }

        private void Place(MeshComponent mesh, Character character, Frame? placement)
        {
            mesh.Visible = placement != null;
            if (placement == null)
                return;
            var order = placement.depth + mesh.hieraryIndexParent - minDepth + 1;
            if (mesh.hierarchyIndexOverride != order)
            {
                mesh.hierarchyIndexOverride = order;
                mesh.node!.player.renderOrderManager.UpdatePosition(mesh);
            }
            mesh.Transform.LocalPosition = (placement.translateX, placement.translateY, 0);
            mesh.SetSWFProperties(
                character.pivotX, character.pivotY, placement.rotate0, placement.rotate1,
                placement.scaleX, placement.scaleY, placement.color);
        }
    }
}
