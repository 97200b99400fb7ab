namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    // From its start to its end. Every callback may start, stop or finish any tween, this one too.
    public partial class Base
    {
        private bool _isStopping;
        private bool _isFinishing;

        internal bool IsListed { get; set; }

        /// <summary>Seconds of this frame, by its own clock.</summary>
        protected float FrameTime => useRealTime ? Running.RealDeltaTime : Running.DeltaTime;

        private bool IsInsidePass => reverse ? percentage > 0 : percentage < 1;

        /// <summary>Without a delay it shows its start inside this call; without a time it also ends there.</summary>
        public Base Start()
        {
            WakeDriver();
            transform ??= TransformOf(target);
            stop = false;
            if (runningTime >= 0)
                Started();
            Updateable();
            return this;
        }

        public Base Start(object? target) => Set(out this.target, target).Start();

        public Base Start(object? target, float delay) => Set(out this.target, target).Start(delay);

        public Base Start(float delay) => Set(out runningTime, -delay).Start();

        /// <summary>Ends it where it is, without completing it.</summary>
        public void Stop()
        {
            Cancel();
            if (stop || _isStopping)
                return;
            _isStopping = true;
            Raise(onFinal);
            Raise(onStop);
            (stop, _isStopping) = (true, false);
        }

        /// <summary>Takes the last step of this pass and stops. While it is paused or delayed, it only stops.</summary>
        public void Finish()
        {
            if (stop || _isStopping || _isFinishing)
                return;
            percentage = reverse ? 0 : 1;
            _isFinishing = true;
            try
            {
                Update();
            }
            finally
            {
                _isFinishing = false;
            }
            Stop();
        }

        public void Pause() => paused = true;

        public void Unpause() => paused = false;

        /// <summary>Shows it at this progress, started or not. It reads no start values from its target.</summary>
        public void SetProgress(float progress)
        {
            transform ??= TransformOf(target);
            runningTime = 0;
            reverse = false;
            percentage = Calc.Clamp01(progress);
            Show(onUpdate);
        }

        /// <summary>One step. It shows the progress that the step before reached.</summary>
        public virtual void Update()
        {
            if (paused)
                return;
            if (runningTime < 0)
                StepInDelay();
            else if (IsInsidePass)
                StepInPass();
            else
                EndPass();
        }

        /// <summary>Takes the start values from the target.</summary>
        protected virtual void Init() { }

        /// <summary>Writes what <see cref="easevalue"/> stands for.</summary>
        protected virtual void Apply() { }

        /// <summary>Comes with every <see cref="Stop"/>, also when it had stopped before.</summary>
        protected virtual void Cancel() { }

        /// <summary>Joins those that get a step in every frame.</summary>
        protected virtual void Updateable() => Running.Add(this);

        /// <summary>Makes way for itself, as it starts.</summary>
        private protected virtual void StopRivals() { }

        /// <summary>Its delay is over.</summary>
        protected void Started()
        {
            percentage = 0;
            reverse = false;
            Init();
            StopRivals();
            if (time == 0)
                percentage = 1;
            Show(onStart);
            if (time == 0 && !stop)
                Update();
        }

        /// <summary>Ends by itself.</summary>
        protected void Complete()
        {
            Stop();
            Raise(onComplete);
        }

        private void StepInDelay()
        {
            runningTime = MathF.Min(runningTime + FrameTime, 0);
            if (runningTime == 0)
                Started();
        }

        private void StepInPass()
        {
            Show(onUpdate);
            runningTime += FrameTime;
            var share = time > 0 ? runningTime / time : 1;
            percentage = reverse ? 1 - share : share;
        }

        private void EndPass()
        {
            percentage = Calc.Clamp01(percentage);
            Show(onUpdate);
            runningTime = 0;
            // A callback of the last value has ended it already.
            if (stop)
                return;
            if (pingpong && !reverse)
            {
                reverse = true;
                Raise(onReverse);
            }
            else if (loop)
            {
                reverse = false;
                percentage = 0;
                Raise(onRepeat);
            }
            else
            {
                Complete();
            }
        }

        private void Show(Action? then)
        {
            easevalue = ease(percentage);
            Apply();
            Raise(then);
        }
    }
}
