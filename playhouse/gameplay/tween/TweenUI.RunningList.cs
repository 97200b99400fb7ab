namespace Playhouse.Gameplay;

public sealed partial class TweenUI
{
    /// <summary>The tweens in the order of their starts. A stopped one stays until a frame finds it so.</summary>
    private sealed class RunningList
    {
        private const float LongestRealFrame = 0.1f;

        private Base[] _tweens = new Base[100];
        private int _count;

        public float DeltaTime { get; private set; }

        public float RealDeltaTime { get; private set; }

        /// <summary>One that is still here keeps its place: with two it would run twice as fast.</summary>
        public void Add(Base tween)
        {
            if (tween.IsListed)
                return;
            tween.IsListed = true;
            Base.AddToArray(ref _tweens, ref _count, tween);
        }

        /// <summary>A step for each; those that callbacks start on the way take their first one in the next frame.</summary>
        public void Advance()
        {
            if (_count == 0)
                return;
            DeltaTime = Clock.FrameTime;
            RealDeltaTime = MathF.Min(Clock.UnscaledFrameTime, LongestRealFrame);

            var (due, kept) = (_count, 0);
            for (var i = 0; i < _count; i++)
            {
                var tween = _tweens[i];
                if (tween.stop)
                {
                    tween.IsListed = false;
                    continue;
                }
                if (i < due)
                    Step(tween);
                // Swapped, not copied: a callback that looks through the list meets no tween twice.
                if (kept != i)
                    (_tweens[kept], _tweens[i]) = (tween, _tweens[kept]);
                kept++;
            }
            Array.Clear(_tweens, kept, _count - kept);
            _count = kept;
        }

        public Base[] GetTweens(out int count)
        {
            count = _count;
            return _tweens;
        }

        public Search GetEnumerator() => new(this);

        private static void Step(Base tween)
        {
            try
            {
                tween.Update();
            }
            catch (Exception error)
            {
                Log.Error($"[TweenUI] {tween} failed and is stopped: {error.Message}", error);
                tween.Stop();
            }
        }

        /// <summary>
        /// Goes through the list, and meets what is started on the way; but not without end, as each tween that is stopped may start the
        /// next.
        /// </summary>
        public struct Search(RunningList list)
        {
            private const int MaxNewcomers = 1000;

            private readonly int _limit = list._count + MaxNewcomers;
            private int _index = -1;

            public readonly Base Current => list._tweens[_index];

            public bool MoveNext()
            {
                if (++_index >= list._count)
                    return false;
                if (_index < _limit)
                    return true;
                Log.Error($"[TweenUI] Callbacks start one tween after another without end; {Current} is left running");
                return false;
            }
        }
    }
}
