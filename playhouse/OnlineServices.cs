using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse;

/// <summary>Starts what talks to the publisher's servers, once a parent has accepted, and only for those that have an address.</summary>
internal sealed class OnlineServices : Component
{
    protected override void OnStart()
    {
        if (ReadyToPlayScreen.IsAccepted)
        {
            Begin();
            return;
        }
        Doruz.IsHeldBack = true;
        ListenUntilDestroyed(Signals.Get<TermsAcceptedSignal>(), Begin);
    }

    private void Begin()
    {
        Signals.Get<TermsAcceptedSignal>().RemoveListener(Begin);
        Doruz.IsHeldBack = false;
        var namesServers = AppSettings.Server != "" || AppSettings.AnalyticsEvents != "" || AppSettings.Promotions != ""
            || AppSettings.LevelServer != "";
        if (namesServers && AppSettings.ConnectivityCheck == "")
            Log.Warn("\"settings.txt\" names servers, but no connectivity-check: without it none of them is ever asked");
        if (AppSettings.AnalyticsGroups != "")
            Signals.Get<InitAbTestSignal>().Dispatch();
        if (KelvoServerPrefs.Configuration.HasServer)
            SceneObject.Add(ServerObject.Make());
        if (AppSettings.Promotions != "")
            SceneObject.Add(PromotionsObject.Make());
    }
}
