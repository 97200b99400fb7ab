namespace Playhouse.Services;

/// <summary>Makes of a scene what the device's variant of a test asks for.</summary>
public sealed class AbTestVariantInvoker : Component
{
    internal AbTestConfiguration Configuration = null!;

    /// <summary>The test's index in the configuration.</summary>
    internal int IdAbTest;
    internal List<AbTestVariant> Variants = [];

    /// <summary>For devices that have none of these.</summary>
    internal int IdDefaultVariant;

    /// <summary>Waits for the service when the device has not taken the test yet.</summary>
    internal bool WaitInitAbTest;
    internal bool InitBySelf;

    private string _test = "";

    protected override void OnStart()
    {
        _test = Configuration.AbTests[IdAbTest].AbTestName;
        if (!InitBySelf)
            return;
        if (PrefsAbTest.AbTestIsActive(_test) || !WaitInitAbTest)
            InvokeVariant();
        else
            ListenUntilDestroyed(Signals.Get<AbTestInitializedSignal>(), InvokeVariant);
    }

    public void InvokeByButton() => InvokeVariant();

    private void InvokeVariant()
    {
        var taken = PrefsAbTest.GetAbTestVariant(_test);
        var right = Variants.FindAll(variant => ConstantsAbTest.GetPostfix(variant.AbTestVariantName) == taken);
        if (right.Count == 0)
            right.Add(Variants[IdDefaultVariant]);
        foreach (var variant in right)
            variant.OnRightAbTestVariant.Raise();
    }
}
