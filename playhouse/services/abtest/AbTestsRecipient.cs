/*
 * Initialization, called on waking or by a signal, waits for a connection and then runs TakeTests.
 * That posts the device's data, keeps the groups from the reply, and goes through the configured
 * tests in order. Assign decides for each whether the device takes or changes it, Pick chooses the
 * variant, and PrefsAbTest stores it. The closing signal is sent after a refused or missing reply
 * too, so listeners must not read it as success; IsInitialized tells that.
 */
using System.Text.Json;

namespace Playhouse.Services;

/// <summary>Asks the service for the device's groups, once a run, and decides which tests the device takes, with which variants.</summary>
public sealed class AbTestsRecipient : Component
{
    internal bool _isSelfInitializing;

    private AbTestConfiguration _configuration = null!;
    private WebRequestSender _requests = null!;
    private ICheckAbTestUsePossibility? _check;
    private Table _deviceData = null!;
    private List<string> _availableGroups = [];
    private List<string> _deviceGroups = [];

    /// <summary>Whether the service has answered in this run.</summary>
    public bool IsInitialized { get; private set; }

    protected override void OnWake()
    {
        // Without a configuration, the empty one stands in and no test is assigned.
        _configuration = Configurations.Get<AbTestConfiguration>(nameof(AbTestConfiguration)) ?? new AbTestConfiguration();
        _requests = new WebRequestSender(_configuration.EnableLog);
        _check = Get<ICheckAbTestUsePossibility>();
        _deviceData = new Table { ["application"] = ThisDevice.PackageId, ["deviceid"] = DeviceProperties.DeviceId };
        Get<HashDataCollector>()?.LinkData(static () => new Table { ["groups"] = PrefsAbTest.UsingAbTests });
        if (_isSelfInitializing)
            Initialization();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<InitAbTestSignal>(), Initialization);

    /// <summary>
    /// Withdraws a request that still waits for a connection, so that it does not run for a
    /// destroyed component.
    /// </summary>
    protected override void OnDestroy() => InternetChecker.Instance?.UnsubscribeWaitAction(Ask);

    /// <summary>Begins as soon as the internet answers.</summary>
    public void Initialization()
    {
        // Only an accepted reply sets this, so a later call may ask again after a failure.
        if (IsInitialized)
            Log.Warn("Is already Initialized");
        else if (AppSettings.AnalyticsGroups != "")
            InternetChecker.Instance?.InvokeOnConnection(Ask);
    }

    private void Ask() => TakeTests().Forget();

    private async Task TakeTests()
    {
        // Opens the taking of new tests for new users; it is closed again after the loop. Old
        // users can therefore only change variants of tests they have, unless it was still open
        // from before.
        if (!UserPreferences.IsOldUser)
            PrefsAbTest.CanTakeAbTest = true;
        var json = JsonSerializer.Serialize(new RequestData(_deviceData));
        var isAccepted = Accept(await _requests.PostRequest<ResponseData<ABTestResult>>(AppSettings.AnalyticsGroups, json));
        foreach (var test in _configuration.AbTests)
            Assign(test, isAccepted);
        PrefsAbTest.CanTakeAbTest = false;
        Signals.Get<AbTestInitializedSignal>().Dispatch();
    }

    /// <summary>
    /// A reply with an error is reported and refused; a missing reply is refused without a report.
    /// Empty or missing lists leave the earlier groups in place.
    /// </summary>
    private bool Accept(ResponseData<ABTestResult>? reply)
    {
        if (reply?.Error is { } error)
            Signals.Get<SendErrorSignal>().Dispatch(new ErrorMessage(error.Message ?? "", nameof(AbTestsRecipient), "", error.Code));
        if (reply is not { Error: null })
            return false;
        if (reply.Result?.AvailableGroups is { Count: > 0 } available)
            _availableGroups = [.. available.OfType<string>()];
        // Must follow the update of the available groups, as the device's own groups count only if
        // they are among those.
        if (reply.Result?.DeviceGroups is { Count: > 0 } own)
            _deviceGroups = [.. own.OfType<string>().Where(_availableGroups.ToHashSet().Contains)];
        return IsInitialized = true;
    }

    /// <summary>
    /// Each choice is stored before the next test is looked at, so a test that depends on another
    /// sees its new variant only when it comes later in the configuration.
    /// </summary>
    private void Assign(AbTestProperty test, bool isAccepted)
    {
        if (!CanTake(test) && !(isAccepted && NeedsAnother(test)))
            return;
        var name = test.AbTestName;
        var variant = Pick(name);
        // An unchanged variant is neither stored nor signaled, and the test is not marked active
        // here.
        if (variant == PrefsAbTest.GetAbTestVariant(name))
            return;
        PrefsAbTest.SetAbTestActive(name);
        PrefsAbTest.SetAbTestVariant(name, variant);
        Log.Info($"[AbTestsRecipient] Get abtest: {name} - {variant}");
        Signals.Get<AbTestSelectSignal>().Dispatch(name, variant);
    }

    /// <summary>
    /// A missing check counts as consent: null differs from false.
    /// </summary>
    private bool CanTake(AbTestProperty test) =>
        test.UseAbtest
        && IsDependencyMet(test.DependentProperty)
        && PrefsAbTest.CanTakeAbTest
        && !PrefsAbTest.AbTestIsActive(test.AbTestName)
        && _check?.CanUseAbTest(test) != false;

    /// <summary>Without an answer nobody knows what is offered: the device keeps what it has.</summary>
    private bool NeedsAnother(AbTestProperty test) =>
        test.IsMutable
        && PrefsAbTest.AbTestIsActive(test.AbTestName)
        && !_availableGroups.Contains(PrefsAbTest.GetAbTestVariant(test.AbTestName));

    /// <summary>
    /// The indices refer to the other test's variants. If the device took the one at index 1,
    /// Allows(1) decides. Names get their postfix first because the stored variant carries it.
    /// </summary>
    private bool IsDependencyMet(DependentProperty dependency)
    {
        if (!dependency.IsDepend)
            return true;
        var other = _configuration.AbTests[dependency.DependentAbTestId];
        var taken = PrefsAbTest.GetAbTestVariant(other.AbTestName);
        return other.AbTestVariants
            .Where((variant, index) => dependency.Allows(index) && ConstantsAbTest.GetPostfix(variant) == taken)
            .Any();
    }

    /// <summary>The service's own choice for this device comes first.</summary>
    private string Pick(string test)
    {
        // Whatever the service assigned wins, even if the test itself is not among the available
        // groups.
        if (_deviceGroups.Find(group => IsVariant(group, test)) is { } given)
            return given;
        var variants = _availableGroups.FindAll(group => IsVariant(group, test));
        // A random choice needs both the test's own group and at least one variant on offer. With
        // no groups, as after a failed first request, the result is IsNotActive.
        var isRunning = _availableGroups.Contains(ConstantsAbTest.GetPostfix(test));
        return isRunning && variants.Count > 0 ? Chance.Pick(variants) : ConstantsAbTest.IsNotActive;
    }

    /// <summary>A group "colors2_a" belongs to the test "colors2", also when there is one called "colors".</summary>
    private bool IsVariant(string group, string test) =>
        group != ConstantsAbTest.GetPostfix(test)
        && group.EndsWith(ConstantsAbTest.GetPostfix(""), StringComparison.Ordinal)
        && test == _configuration.AbTests
            .Select(known => known.AbTestName)
            .Where(name => group.StartsWith(name, StringComparison.Ordinal))
            .MaxBy(name => name.Length);
}
