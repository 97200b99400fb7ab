using Playhouse.Gameplay;

namespace Playhouse.Books;

public sealed partial class Pipe
{
    /// <summary>A tile. Each tap turns it by a quarter, until it stands upright: then it stays.</summary>
    internal sealed class Piece : Component, IPointerClick
    {
        private const float TurnSeconds = 0.25f;
        private const float BounceSeconds = 0.13f;

        internal Pipe pipe = null!;

        /// <summary>It never turns.</summary>
        internal bool isStatic;

        internal bool inAnimate;

        /// <summary>A tap has brought it home.</summary>
        internal bool valid;

        internal SoundSource? rotationAudioSource;
        internal SoundSource? matchAudioSource;

        /// <summary>Whether it stands upright.</summary>
        public bool IsValid() => ((int)Math.Abs(MathF.Round(Transform.LocalAngles.Z)) + 2) % 360 < 4;

        public void OnPointerClick(PointerEvent pointer)
        {
            if (!pipe.interactable || inAnimate || isStatic || valid)
                return;
            Transform.MoveToFront();
            rotationAudioSource = pipe.Play(pipe.rotationAudio);
            inAnimate = true;
            TweenUI.Rotate(this, TurnSeconds).ToZ(Transform.LocalAngles.Z + 90).Start();
            TweenUI.Scale(this, BounceSeconds).To(1.1f, 1.1f).PingPong.OnComplete(Land).Start();
        }

        protected override void OnDisable()
        {
            TweenUI.Stop(this);
            pipe.player.audioManager.Cut(rotationAudioSource);
            pipe.player.audioManager.Cut(matchAudioSource);
        }

        private void Land()
        {
            inAnimate = false;
            valid = IsValid();
            if (!valid)
                return;
            matchAudioSource = pipe.Play(pipe.matchAudio);
            pipe.CheckCompletion();
        }
    }
}
