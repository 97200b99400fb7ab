/*
 * Plays one long sound through a source of its own. Play registers for the clip, Take starts it
 * with a fade-in when it arrives, and OnFrame notices its end. IsPlaying, set in Take and cleared
 * in Stop, guards the steps between: volume changes and the check for the end do nothing before
 * the clip is there or once the fade-out has begun.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

public sealed partial class GlobalAudio
{
    /// <summary>A sound that goes on while pages turn, from its loading to the end of its fade.</summary>
    public sealed class SubAudio : Component
    {
        private const float FadeSeconds = 0.5f;

        internal string? audioKey;
        internal string? audioTag;
        internal Action? onComplete;

        private Player _player = null!;
        private SoundSource _source = null!;
        private BaseCallback? _assetRegister;

        /// <summary>Its sound is there, and was neither ended nor stopped.</summary>
        public bool IsPlaying { get; private set; }

        /// <summary>Multiplied with the reader's volume for its kind.</summary>
        public float Volume
        {
            get;
            set
            {
                field = value;
                // Play sets the volume before it makes the source, which works because
                // FollowVolume returns early until IsPlaying is true.
                FollowVolume();
            }
        }

        /// <summary>
        /// A Volume of 0.5 with a reader's volume of 0.8 gives 0.4.
        /// </summary>
        private float HeardVolume => Volume * _player.audioManager.VolumeByTag(audioTag);

        public void Play(Player player, string key, bool loop, float volume, float pitch, string? tag)
        {
            _player = player;
            audioKey = key;
            audioTag = tag;
            Volume = volume;
            _source = SceneObject.Add(new SoundSource { Volume = 0, Loops = loop, Pitch = pitch, Group = player.audioMixer });
            _assetRegister = player.assetsManager.Register<SoundClip>(player.project, key, Take);
            if (_assetRegister != null)
                player.assetsManager.Load(new HashSet<string> { key }, null);
        }

        /// <summary>Fades the sound out, and destroys this object.</summary>
        public void Stop()
        {
            IsPlaying = false;
            if (_assetRegister != null)
                _player.assetsManager.UnRegister(_assetRegister);
            _assetRegister = null;
            // A fade-in still running would write its volume against the fade-out.
            TweenUI.Stop(this);
            Fade(0).OnComplete(SceneObject.Destroy).Start(this);
        }

        /// <summary>Rests while the reader doesn't want to hear its kind.</summary>
        internal void FollowTag()
        {
            if (_player.audioManager.Get(audioTag))
                _source.Resume();
            else
                _source.Pause();
        }

        /// <summary>Ends its fade-in.</summary>
        internal void FollowVolume()
        {
            if (!IsPlaying)
                return;
            // The fade-in heads for the old volume and would overwrite the new one.
            TweenUI.Stop(this);
            _source.Volume = HeardVolume;
        }

        protected override void OnFrame()
        {
            // A sound paused by its tag hasn't ended.
            if (!IsPlaying || _source.IsPlayingClip || _source.IsPaused)
                return;
            // Clears IsPlaying, so the next frame doesn't report the end again.
            Stop();
            onComplete?.Invoke();
        }

        protected override void OnDestroy() => TweenUI.Stop(this);

        private void Take(SoundClip? clip)
        {
            _source.Clip = clip;
            if (clip == null || IsPlaying)
                return;
            IsPlaying = true;
            _source.Play();
            // Comes after Play, so that a kind switched off pauses at once.
            FollowTag();
            Fade(HeardVolume).Start(this);
        }

        /// <summary>
        /// Starts from the present volume: a sound stopped when its fade-in has reached 0.3 falls
        /// from there, without a jump.
        /// </summary>
        private TweenUI.Base Fade(float volume) =>
            TweenUI.Value(FadeSeconds).From(_source.Volume).To(volume).OnUpdate(value => _source.Volume = value);
    }
}
