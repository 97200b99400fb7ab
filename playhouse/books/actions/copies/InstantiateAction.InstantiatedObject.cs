namespace Playhouse.Books;

public sealed partial class InstantiateAction
{
    /// <summary>On each copy: what it does by itself, and how it goes.</summary>
    public sealed class InstantiatedObject : Component
    {
        /// <summary>The copy.</summary>
        internal Node node = null!;

        internal InstantiateAction action = null!;

        /// <summary>The copy's own actions, which start in its first frame.</summary>
        internal readonly List<BaseAction> actions = [];

        private bool _hasBegun;

        /// <param name="position">In the world.</param>
        public void SetPosition(Vector3 position) => Transform.Position = position;

        /// <summary>It goes with the next frame. What flies from it finishes.</summary>
        public void Remove() => Delay(() =>
        {
            // The touch that made it may have been shorter than a frame.
            Begin();
            node.particlesComponent?.LetFly();
            InstantRemove();
        }, action.delay);

        /// <summary>It goes now.</summary>
        public void InstantRemove()
        {
            action.objects.Remove(this);
            node.RemoveCopy();
        }

        protected override void OnStart() => Begin();

        protected override void OnDestroy()
        {
            foreach (var own in actions)
                own.StopPlaying();
        }

        private void Begin()
        {
            if (_hasBegun)
                return;
            _hasBegun = true;
            foreach (var own in actions)
                own.Start();
        }
    }
}
