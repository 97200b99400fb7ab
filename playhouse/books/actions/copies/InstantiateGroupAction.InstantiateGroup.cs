using Playhouse.Gameplay;

namespace Playhouse.Books;

public sealed partial class InstantiateGroupAction
{
    /// <summary>Copies that were made together and go together.</summary>
    public sealed class InstantiateGroup
    {
        internal TweenUI.Base? destroyTimer;

        /// <summary>The copy of the action that holds all others.</summary>
        internal BaseAction? baseAction;

        /// <summary>The copied nodes, without those that lie below others.</summary>
        internal readonly List<Node> nodes = [];

        internal readonly List<BaseAction> actions = [];

        private readonly Dictionary<Node, Node> _nodeCopies = [];
        private readonly Dictionary<BaseAction, BaseAction> _actionCopies = [];

        /// <summary>Stops its actions and removes its nodes.</summary>
        public void Destroy()
        {
            destroyTimer?.Stop();
            destroyTimer = null;
            foreach (var action in actions.ToArray())
                action.StopPlaying();
            // Some may have left the outermost.
            foreach (var node in _nodeCopies.Values)
                node.RemoveCopy();
            actions.Clear();
            nodes.Clear();
        }

        /// <summary>Copies a node as it stands now, with all that it holds.</summary>
        internal void Add(Node source, BaseBehaviour parent)
        {
            var copy = source.CopyInto(parent);
            copy.Transform.Position = source.Transform.Position;
            copy.localRotation = source.localRotation;
            copy.Transform.Rotation = source.Transform.Rotation;
            copy.Transform.Scale = source.Transform.Scale;
            (copy.visible, copy.opacity) = (true, source.opacity);
            copy.UpdateVisibility();
            nodes.Add(copy);
            Remember(source, copy);
        }

        /// <summary>Copies an action with all that it holds, after its nodes.</summary>
        internal void Add(ComponentAction source)
        {
            baseAction = CloneAction(source, null);
            foreach (var (original, copy) in _actionCopies)
                copy.relations = Array.ConvertAll(
                    original.relations, relation => relation.CopyTo(CopyOf(relation.TargetIn(original.project))));
        }

        private void Remember(Node source, Node copy)
        {
            _nodeCopies[source] = copy;
            foreach (var part in copy.children.OfType<Node>())
                if (Array.Find(source.children, own => own.id == part.id) is Node original)
                    Remember(original, part);
        }

        private BaseAction? CloneAction(BaseAction source, BaseAction? outer)
        {
            if (source.MakeAnother() is not { } copy)
            {
                Log.Error($"Not Implemented: {source.GetType().Name}");
                return null;
            }
            copy.parent = outer;
            copy.TakeAfter(source);
            var isTimeline = source is TimelineAction;
            copy.targetNode = source.targetNode is { } node && !isTimeline ? CopyOf(node) : source.targetNode;
            copy.targetNodes = isTimeline ? source.targetNodes : Array.ConvertAll(source.targetNodes, CopyOf);
            _actionCopies.Add(source, copy);
            actions.Add(copy);
            copy.actions = [.. source.actions.Select(inner => CloneAction(inner, copy)).OfType<BaseAction>()];
            return copy;
        }

        private BaseAction? CopyOf(BaseAction? action) => action == null ? null : _actionCopies.GetValueOrDefault(action, action);

        private Node CopyOf(Node node) => _nodeCopies.GetValueOrDefault(node, node);
    }
}
