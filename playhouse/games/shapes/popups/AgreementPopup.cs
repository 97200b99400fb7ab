/*
 * Records the parents' consent as a statistic and hides itself; its two links go through the
 * inherited OpenPage, with addresses from the config. Both services are resolved in OnExpose and
 * dropped in OnDispose.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Asks parents to accept the terms and what is said about privacy.</summary>
public sealed class AgreementPopup : LinkPopup
{
    public const string TypeName = "Agreement";

    private Config? mConfig;
    private StatisticManager? mStatisticManager;

    protected override void OnExpose()
    {
        base.OnExpose();
        mConfig = IoC.Resolve<Config>();
        mStatisticManager = IoC.Resolve<StatisticManager>();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        mConfig = null;
        mStatisticManager = null;
    }

    public void OnAcceptButton()
    {
        // Without a statistics manager nothing is recorded, yet the popup still hides.
        mStatisticManager?.SetValue(StatisticKey.Agreement, 1);
        mStatisticManager?.Save();
        Hide();
    }

    public void OpenTermOfUse() => OpenPage(mConfig?.TermOfUseUrl, TermsOfUseDialog.TypeName);

    public void OpenPrivacyOfPolicy() => OpenPage(mConfig?.PrivacyPolicyUrl, PrivacyPolicyDialog.TypeName);
}
