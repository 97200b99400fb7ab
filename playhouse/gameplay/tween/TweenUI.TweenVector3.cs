namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>
    /// Changes a vector of its target, but only on the axes that were given a start or an end; the missing one of the two is where the
    /// target stands as the tween starts. It stops tweens of its own class that work on one of these axes.
    /// </summary>
    public abstract class TweenVector3 : Base
    {
        internal Vector3 start;
        internal Vector3 end;
        internal Transform? startTransform;
        internal Transform? endTransform;
        internal bool startx, starty, startz;
        internal bool endx, endy, endz;
        internal bool isLocal = true;
        internal bool isAnchored;

        /// <summary>What it showed last.</summary>
        internal Vector3 valueVector3;

        internal Action<Vector3>? onUpdateVector3;

        /// <summary>Reading it makes the values count from the parent, as they do at first.</summary>
        public TweenVector3 Local => SetLocal(true);

        /// <summary>Reading it makes the values those of the world.</summary>
        public TweenVector3 Global => SetLocal(false);

        /// <summary>Reading it makes a move work on the anchored position of a rectangle.</summary>
        public TweenVector3 Anchored
        {
            get
            {
                isAnchored = true;
                return this;
            }
        }

        private bool GivesX => startx || endx;

        private bool GivesY => starty || endy;

        private bool GivesZ => startz || endz;

        public TweenVector3 SetLocal(bool value)
        {
            isLocal = value;
            return this;
        }

        public TweenVector3 FromX(float x) => Give(out start.X, out startx, x);

        public TweenVector3 FromY(float y) => Give(out start.Y, out starty, y);

        public TweenVector3 FromZ(float z) => Give(out start.Z, out startz, z);

        public TweenVector3 From(float x, float y) => FromX(x).FromY(y);

        public TweenVector3 From(float x, float y, float z) => From(x, y).FromZ(z);

        public TweenVector3 From(Vector3 vector) => From(vector.X, vector.Y, vector.Z);

        /// <summary>Starts from where this component is as the tween starts.</summary>
        public TweenVector3 From(Component component)
        {
            startTransform = component.Transform;
            return From(start);
        }

        public TweenVector3 ToX(float x) => Give(out end.X, out endx, x);

        public TweenVector3 ToY(float y) => Give(out end.Y, out endy, y);

        public TweenVector3 ToZ(float z) => Give(out end.Z, out endz, z);

        public TweenVector3 To(float x, float y) => ToX(x).ToY(y);

        public TweenVector3 To(float x, float y, float z) => To(x, y).ToZ(z);

        public TweenVector3 To(Vector3 vector) => To(vector.X, vector.Y, vector.Z);

        /// <summary>Ends where this component is as the tween starts.</summary>
        public TweenVector3 To(Component component)
        {
            endTransform = component.Transform;
            return To(end);
        }

        /// <summary>Gets every value, before the target does.</summary>
        public Base OnUpdate(Action<Vector3>? action)
        {
            onUpdateVector3 = action;
            return this;
        }

        /// <summary>Whether both work on one and the same axis.</summary>
        public bool CheckStop(TweenVector3 other) => (GivesX && other.GivesX) || (GivesY && other.GivesY) || (GivesZ && other.GivesZ);

        /// <summary>An anchored tween stays so.</summary>
        public override void Reset()
        {
            base.Reset();
            startTransform = endTransform = null;
            startx = starty = startz = endx = endy = endz = false;
            isLocal = true;
            valueVector3 = Vector3.Zero;
            onUpdateVector3 = null;
        }

        /// <summary>Fills in what wasn't given.</summary>
        /// <param name="pos">What the target has now.</param>
        protected void Init(Vector3 pos)
        {
            start = (startx ? start.X : pos.X, starty ? start.Y : pos.Y, startz ? start.Z : pos.Z);
            end = (endx ? end.X : pos.X, endy ? end.Y : pos.Y, endz ? end.Z : pos.Z);
            valueVector3 = start;
        }

        /// <summary>Fills in what wasn't given, and the ends that other transforms stand for.</summary>
        protected void Init(Func<Transform, Vector3> read)
        {
            Init(read(transform ?? throw new InvalidOperationException($"{this} needs a component or a scene object as its target")));
            if (startTransform != null)
                start = read(startTransform);
            if (endTransform != null)
                end = read(endTransform);
        }

        /// <summary>For angles: takes a full turn off the start or the end of each axis where that shortens the way.</summary>
        protected void TakeShorterWay()
        {
            Shorten(ref start.X, ref end.X);
            Shorten(ref start.Y, ref end.Y);
            Shorten(ref start.Z, ref end.Z);
        }

        /// <summary>Works out <see cref="valueVector3"/>, which the caller then writes to the target.</summary>
        /// <param name="pos">What the target has now.</param>
        protected void Apply(Vector3 pos)
        {
            var value = start + (end - start) * easevalue;
            valueVector3 = (GivesX ? value.X : pos.X, GivesY ? value.Y : pos.Y, GivesZ ? value.Z : pos.Z);
            Raise(onUpdateVector3, valueVector3);
        }

        private protected override void StopRivals()
        {
            if (target == null || transform == null)
                return;
            foreach (var other in Running)
                if (other.transform == transform && other != this && other is TweenVector3 { stop: false, paused: false } rival
                    && rival.GetType() == GetType() && CheckStop(rival))
                    rival.Stop();
        }

        private static void Shorten(ref float from, ref float to)
        {
            if (from - to > 180)
                from -= 360;
            else if (to - from > 180)
                to -= 360;
        }

        private TweenVector3 Give(out float part, out bool isGiven, float value)
        {
            (part, isGiven) = (value, true);
            return this;
        }
    }
}
