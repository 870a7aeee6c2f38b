/*
 * Wires the order, rating and payment part of the kitchen into the game. The element lists supply
 * what is on screen, Install registers what lives as long as the application, and Bind registers
 * what belongs to a play. Install reads the verdicts from disk at once, so a missing file stops it
 * with an exception.
 */
using Engine;

namespace Brambleway;

/// <summary>The first and the last station of the kitchen: the order, its rating and its payment.</summary>
public sealed class OrderInstaller : PlayInstaller
{
    public override IEnumerable<Element> Hud =>
        [OrderStickers.Build(), OverlayOrderPadButton.Build(), WaitingGuest.Build(), Place(new OrderNote()), Place(new Evaluator())];

    public override IEnumerable<Element> Docked => [TipJarButton.Build()];

    public override IEnumerable<Element> Dialogs => [Place(new OverlayOrderPad()), Place(new TipJarDialog())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Instance(new Verdicts(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Verdicts.tsv"))))
        .Single<KnowsPatiencePersistence>()
        .Instance(new Returns.Settings())
        .Instance(new TipJar.Settings())
        .Single<TipJar.TipCoinPersistence>();

    /// <summary>
    /// These classes take their dependencies through the container, among them the settings and the
    /// tip persistence that Install registers.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Single<OrderLines>()
        .Single<TipJar>()
        .Single<FeedbackWriter>()
        .Single<OrderPayment>();
}
