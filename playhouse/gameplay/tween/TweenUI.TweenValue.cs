namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Hands a number to a callback: an opacity, a volume, a zoom.</summary>
    public class TweenValue : Base
    {
        internal float start;
        internal float end = 1;
        internal Action<float>? onUpdateFloat;

        public TweenValue() => ease = TweenUI.Ease.linear;

        public TweenValue From(float value)
        {
            start = value;
            return this;
        }

        public TweenValue To(float value)
        {
            end = value;
            return this;
        }

        /// <summary>Gets every value, from the first to the last.</summary>
        public Base OnUpdate(Action<float>? action)
        {
            onUpdateFloat = action;
            return this;
        }

        public override void Reset()
        {
            base.Reset();
            start = 0;
            end = 1;
            onUpdateFloat = null;
        }

        protected override void Apply()
        {
            easevalue = start + (end - start) * easevalue;
            Raise(onUpdateFloat, easevalue);
        }
    }
}
