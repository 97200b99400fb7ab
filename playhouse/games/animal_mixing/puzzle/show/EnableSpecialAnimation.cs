namespace Playhouse.Games.AnimalMixing;

/// <summary>Tells the figure's animator that this attachment is worn in the show.</summary>
internal sealed class EnableSpecialAnimation : Component
{
    internal string nameBool = "";
    internal Animator targetAnimator = null!;

    public void SetBoolAnimation(bool isOn) => targetAnimator.Set(nameBool, isOn);
}
