namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>Takes a progress from 0 to 1; its kinds make something of it. It is set up by chained calls, then started.</summary>
    public partial class Base
    {
        private const float UsualTime = 0.5f;

        /// <summary>True before the start and after the end.</summary>
        internal bool stop = true;

        internal bool paused;
        internal string[]? tags;

        /// <summary>Seconds of one pass.</summary>
        internal float time = UsualTime;

        /// <summary>Seconds into the pass; negative while the start is delayed.</summary>
        internal float runningTime;

        /// <summary>From 0 to 1, and down again on the way back. It may overshoot, but is never shown so.</summary>
        internal float percentage;

        internal float easevalue;
        internal bool loop;
        internal bool pingpong;
        internal object? target;
        internal Transform? transform;
        internal Func<float, float> ease = TweenUI.Ease.easeInOutQuad;

        /// <summary>True on the way back of a ping-pong.</summary>
        internal bool reverse;

        internal bool useRealTime;
        internal Action? onStart;
        internal Action? onComplete;
        internal Action? onStop;
        internal Action? onFinal;
        internal Action? onUpdate;
        internal Action? onRepeat;
        internal Action? onReverse;

        /// <summary>Reading it makes the tween begin anew at each end.</summary>
        public Base Loop => SetLoop(true);

        /// <summary>Reading it makes the tween run back after each way forward.</summary>
        public Base PingPong => SetPingPong(true);

        /// <summary>Reading it takes back <see cref="Loop"/> and <see cref="PingPong"/>.</summary>
        public Base Once => SetLoop(false).SetPingPong(false);

        /// <summary>Reading it makes the tween go on while game time is slowed or stopped.</summary>
        public Base RealTime => Set(out useRealTime, true);

        public Base SetLoop(bool value) => Set(out loop, value);

        public Base SetPingPong(bool value) => Set(out pingpong, value);

        /// <summary>Seconds of one pass.</summary>
        public Base Time(float time) => Set(out this.time, MathF.Max(time, 0));

        /// <summary>Names by which <see cref="TweenUI"/> finds it, in place of those that it had.</summary>
        public Base Tags(params string[]? tags) => Set(out this.tags, tags);

        /// <summary>What it belongs to, and is found by.</summary>
        public Base Target(object? t)
        {
            transform = TransformOf(t) ?? transform;
            return Set(out target, t);
        }

        public Base Ease(Func<float, float> function) => Set(out ease, function);

        public Base Ease(EaseType type) => Ease(GetEaseFunction(type));

        public Base Ease(Curve curve) => Ease(curve.At);

        /// <summary>Runs when the delay is over. Like all callbacks, it replaces the one before.</summary>
        public Base OnStart(Action? action) => Set(out onStart, action);

        /// <summary>Runs after every step, the last one included.</summary>
        public Base OnUpdate(Action? action) => Set(out onUpdate, action);

        /// <summary>Runs when a ping-pong turns back.</summary>
        public Base OnReverse(Action? action) => Set(out onReverse, action);

        /// <summary>Runs when a loop begins anew.</summary>
        public Base OnRepeat(Action? action) => Set(out onRepeat, action);

        /// <summary>Runs first at the end, whatever ends it.</summary>
        public Base OnFinal(Action? action) => Set(out onFinal, action);

        /// <summary>Runs second at the end, whatever ends it.</summary>
        public Base OnStop(Action? action) => Set(out onStop, action);

        /// <summary>Runs last, and only when the tween ends by itself.</summary>
        public Base OnComplete(Action? action) => Set(out onComplete, action);

        /// <summary>Makes it as new, but for its target and a pause.</summary>
        public virtual void Reset()
        {
            tags = null;
            runningTime = percentage = easevalue = 0;
            loop = pingpong = reverse = useRealTime = false;
            onStart = onComplete = onStop = onFinal = onUpdate = onRepeat = onReverse = null;
            stop = true;
            time = UsualTime;
            ease = TweenUI.Ease.easeInOutQuad;
        }

        public override string ToString() => target == null ? GetType().Name : $"{GetType().Name} of {target}";

        internal bool BelongsTo(object? owner) => owner != null && ReferenceEquals(target, owner);

        internal bool HasTag(string tag) => tags != null && Array.IndexOf(tags, tag) >= 0;

        private Base Set<T>(out T setting, T value)
        {
            setting = value;
            return this;
        }
    }
}
