using System.Buffers.Binary;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using R3;
using Vesk.Scheduler;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class NetworkTimeTests : IDisposable
{
    private static readonly DateTime ServerTime = new(2031, 5, 6, 7, 8, 9, DateTimeKind.Utc);

    private readonly List<Socket> servers = [];
    private FrameworkScene? game;

    /// <summary>What the servers do, and what each round through them tells.</summary>
    [Theory]
    [InlineData("good", "known")]
    [InlineData("dead good", "known")]
    [InlineData("silent good", "known")]
    [InlineData("lying good", "known")]
    [InlineData("late good", "known")]
    [InlineData("dead silent lying", "again failed")]
    public void The_start_goes_on_whatever_the_servers_do(string behaviours, string expected) =>
        Assert.Equal(expected, string.Join(' ', Start(behaviours, hasNetwork: true)));

    [Fact]
    public void Without_a_network_nobody_is_asked() => Assert.Equal(["failed"], Start("good", hasNetwork: false));

    [Fact]
    public void The_estimate_runs_with_the_clock_of_the_device()
    {
        Start("good", hasNetwork: true);
        var time = game!.Get<NTPTime>();
        Assert.Equal(ServerTime, time.EstimatedCurrentTimeBasedLastRefreshDeviceTime!.Value, TimeSpan.FromMilliseconds(1));

        game.Calendar.Advance(TimeSpan.FromHours(1));
        Assert.Equal(ServerTime.AddHours(1), time.EstimatedCurrentTimeBasedLastRefreshDeviceTime!.Value, TimeSpan.FromMilliseconds(1));
    }

    [Fact]
    public void A_timer_by_network_time_waits_until_that_is_known()
    {
        var timer = new NTPMemorableTimer("Test") { Time = 10 };
        game = new FrameworkScene();
        game.Open(timer);
        game.Play(20);
        Assert.Equal(-1, timer.Hour);
        game.Dispose();

        timer = new NTPMemorableTimer("Test") { Time = 10 };
        Start("good", hasNetwork: true, timer);
        game.Play(1.5);
        Assert.InRange(timer.Second, 8, 10);
    }

    public void Dispose()
    {
        game?.Dispose();
        foreach (var server in servers)
            server.Dispose();
    }

    private List<string> Start(string behaviours, bool hasNetwork, params Engine.Component[] components)
    {
        var log = new List<string>();
        game = new FrameworkScene
        {
            Network = new()
            {
                Servers = [.. behaviours.Split(' ').Select(Serve)],
                ConnectTimeOut = TimeSpan.FromMilliseconds(500),
                MaxConnectTimeOut = TimeSpan.FromMilliseconds(500),
                MaxRetry = 1,
                HasNetwork = () => hasNetwork,
            },
        };
        game.Open(components);
        game.Get<NTPTime.RefreshSubject>().Stream.Subscribe(result =>
            log.Add(result.IsSuccess ? "known" : result.WillRetry ? "again" : "failed"));

        for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < 20 && log is [] or [.., "again"]; Thread.Yield())
            game.Stage.Frame();
        return log;
    }

    private EndPoint Serve(string behaviour)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        var place = socket.LocalEndPoint!;
        if (behaviour == "dead")
        {
            socket.Dispose();
            return place;
        }
        servers.Add(socket);
        if (behaviour != "silent")
            _ = Answer(socket, behaviour);
        return place;
    }

    private static async Task Answer(Socket socket, string behaviour)
    {
        var request = new byte[48];
        var answer = new byte[48];
        answer[0] = 0b00_100_100;
        answer[1] = (byte)(behaviour == "late" ? 16 : 2);
        BinaryPrimitives.WriteUInt32BigEndian(answer.AsSpan(40), (uint)(ServerTime - new DateTime(1900, 1, 1)).TotalSeconds);
        while (true)
        {
            var asked = await socket.ReceiveFromAsync(request, new IPEndPoint(IPAddress.Any, 0));
            if (behaviour != "lying")
                request.AsSpan(40, 8).CopyTo(answer.AsSpan(24));
            await socket.SendToAsync(answer, asked.RemoteEndPoint);
        }
    }
}
