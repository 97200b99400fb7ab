/*
 * Moves a transform over time, with the handling of axes taken from TweenVector3. Init reads where
 * the target stands and fills in what wasn't given. Each Apply then works out the value, rounds it
 * if asked, and writes it to the anchored, local or world position; anchoring wins over the local
 * setting.
 */
namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Moves its target: within its parent, in the world, or between its anchors.</summary>
    public class TweenMove : TweenVector3
    {
        internal bool snap;
        internal LayoutRect? rectTransform;

        /// <summary>Reading it makes the move stand on whole numbers only.</summary>
        public TweenVector3 Snap => SetSnap(true);

        public TweenVector3 SetSnap(bool value)
        {
            snap = value;
            return this;
        }

        protected override void Init()
        {
            Init(PositionOf);
            if (isAnchored)
                rectTransform = (LayoutRect?)transform;
        }

        protected override void Apply()
        {
            if ((isAnchored ? rectTransform : transform).Alive() is not { } moved)
            {
                NDebug.Log("target is null on TweenMove");
                return;
            }
            Apply(PositionOf(moved));
            // Comes after the callback, which so gets the unrounded value. Axes that weren't given
            // are rounded too, and halves go to the even number: 2.5 becomes 2.
            if (snap)
                valueVector3 = (MathF.Round(valueVector3.X), MathF.Round(valueVector3.Y), MathF.Round(valueVector3.Z));
            if (isAnchored)
                rectTransform!.AnchoredPosition = valueVector3;
            else if (isLocal)
                moved.LocalPosition = valueVector3;
            else
                moved.Position = valueVector3;
        }

        private Vector3 PositionOf(Transform thing)
        {
            if (isAnchored)
                return ((LayoutRect)thing).AnchoredPosition;
            return isLocal ? thing.LocalPosition : thing.Position;
        }
    }
}
