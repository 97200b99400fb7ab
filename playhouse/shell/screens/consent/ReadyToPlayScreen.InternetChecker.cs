using System.Net.NetworkInformation;

namespace Playhouse.Shell;

public sealed partial class ReadyToPlayScreen
{
    /// <summary>The popup's own look at the internet, which can be awaited.</summary>
    /// <param name="requestUrl">Answers with status 204. An empty one is never asked, and never connected.</param>
    public sealed class InternetChecker(string requestUrl)
    {
        /// <summary>Seconds from a failed probe to the next, while someone waits.</summary>
        private const float Delay = 10;

        private Task? _waiting;

        public InternetChecker() : this(AppSettings.ConnectivityCheck) { }

        /// <summary>Whether there is a network. Sends nothing.</summary>
        public bool IsNetworkReachable() => ThisDevice.HasNetwork;

        /// <summary>Whether it is connected by cable or wireless, not by a carrier's mobile data.</summary>
        public bool IsLocalAreaNetwork() => IsNetworkReachable() && NetworkInterface.GetAllNetworkInterfaces().Any(IsLocal);

        /// <summary>One probe; whatever goes wrong on the way is a no.</summary>
        public async Task<bool> CheckConnectionAsync()
        {
            var probe = Core.InternetChecker.CreateWebRequest(requestUrl);
            if (probe != null)
                await probe.Send();
            return Core.InternetChecker.HasConnection(probe);
        }

        /// <summary>Ends when a probe has succeeded, however long that takes. All who wait share the probes.</summary>
        public Task AwaitConnectionAsync() => _waiting is { IsCompleted: false } ? _waiting : _waiting = ProbeUntilConnected();

        private static bool IsLocal(NetworkInterface network) => network is
        {
            OperationalStatus: OperationalStatus.Up,
            NetworkInterfaceType: not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel or NetworkInterfaceType.Ppp
                or NetworkInterfaceType.Wman or NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2),
        };

        private async Task ProbeUntilConnected()
        {
            while (!await CheckConnectionAsync())
                await Wait.RealSeconds(Delay);
        }
    }
}
