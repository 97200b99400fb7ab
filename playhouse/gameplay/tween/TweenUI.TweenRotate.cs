namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Turns its target, in degrees and the shorter way: from 0 to 360 it doesn't turn at all.</summary>
    public class TweenRotate : TweenVector3
    {
        internal Vector3 aroundPoint;
        internal Vector3 aroundAxis;
        internal float aroundAngle;
        internal bool rotateRound;
        internal bool disableFixing;

        /// <summary>Reading it makes the angles count as they are given, however far that is.</summary>
        public TweenRotate DisableAngleFixing
        {
            get
            {
                disableFixing = true;
                return this;
            }
        }

        /// <summary>Circles a point of the world instead. Every step adds its share of the angle, so this is a speed that grows.</summary>
        public TweenRotate Around(Vector3 point, Vector3 axis, float angle)
        {
            aroundPoint = point;
            aroundAxis = axis;
            aroundAngle = angle;
            rotateRound = true;
            return this;
        }

        public override void Reset()
        {
            base.Reset();
            rotateRound = disableFixing = false;
        }

        protected override void Init()
        {
            Init(AnglesOf);
            if (!disableFixing)
                TakeShorterWay();
        }

        protected override void Apply()
        {
            if (transform.Alive() is not { } turned)
                NDebug.Log("target is null on TweenRotate");
            else if (rotateRound)
                Circle(turned);
            else
                Turn(turned);
        }

        private void Circle(Transform turned)
        {
            var turn = Quaternion.About(aroundAxis, easevalue * aroundAngle);
            turned.Position = aroundPoint + turn * (turned.Position - aroundPoint);
            turned.Rotation = turn * turned.Rotation;
        }

        private void Turn(Transform turned)
        {
            Apply(AnglesOf(turned));
            if (isLocal)
                turned.LocalAngles = valueVector3;
            else
                turned.Angles = valueVector3;
        }

        private Vector3 AnglesOf(Transform thing) => isLocal ? thing.LocalAngles : thing.Angles;
    }
}
