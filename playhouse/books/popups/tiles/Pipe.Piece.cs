using Playhouse.Gameplay;

namespace Playhouse.Books;

public sealed partial class Pipe
{
    /// <summary>A tile. Each tap turns it by a quarter, until it stands upright: then it stays.</summary>
    internal sealed class Piece : Component, IPointerClick
    {
        private const float TurnSeconds = 0.25f;
        private const float BounceSeconds = 0.13f;

        /// <summary>The gap around a loose tile. It closes when the tile stands upright again, or when the whole picture is won.</summary>
        private const float Gap = 5;

        internal Pipe pipe = null!;
        internal RawImage picture = null!;

        /// <summary>The tile never turns.</summary>
        internal bool isStatic;

        internal bool inAnimate;

        /// <summary>A tap has turned the tile upright.</summary>
        internal bool valid;

        internal SoundSource? rotationAudioSource;
        internal SoundSource? matchAudioSource;

        private bool _isLoose;

        /// <summary>Whether it stands upright.</summary>
        public bool IsValid() => ((int)Math.Abs(MathF.Round(Transform.LocalAngles.Z)) + 2) % 360 < 4;

        public void OnPointerClick(PointerEvent pointer)
        {
            if (!pipe.interactable || inAnimate || isStatic || valid)
                return;
            Transform.MoveToFront();
            rotationAudioSource = pipe.Play(pipe.rotationAudio);
            inAnimate = true;
            TweenUI.Rotate(this, TurnSeconds).ToZ(MathF.Round(Transform.LocalAngles.Z / 90) * 90 + 90).Start();
            TweenUI.Scale(this, BounceSeconds).To(1.1f, 1.1f).PingPong.OnComplete(Land).Start();
        }

        protected override void OnDisable()
        {
            TweenUI.Stop(this);
            pipe.player.audioManager.Cut(rotationAudioSource);
            pipe.player.audioManager.Cut(matchAudioSource);
        }

        /// <summary>Comes off the picture, and stands turned by some quarters.</summary>
        internal void Loosen(int quarters, float delay)
        {
            _isLoose = true;
            MoveEdges(from: 0, to: Gap, delay);
            TweenUI.Scale(this, 0.12f, delay).To(1.1f, 1.1f).PingPong.Start();
            TweenUI.Rotate(this, TurnSeconds, delay).ToZ(quarters * 90).Start();
        }

        /// <summary>Closes the gap around the tile.</summary>
        internal void Join()
        {
            if (!_isLoose)
                return;
            _isLoose = false;
            MoveEdges(from: Gap, to: 0);
        }

        private void MoveEdges(float from, float to, float delay = 0) =>
            TweenUI.Value(0.12f, delay).From(from).To(to).OnUpdate(gap => picture.Rect.ExtraSize = (-2 * gap, -2 * gap)).Start(this);

        private void Land()
        {
            inAnimate = false;
            valid = IsValid();
            if (!valid)
                return;
            Join();
            matchAudioSource = pipe.Play(pipe.matchAudio);
            pipe.CheckCompletion();
        }
    }
}
