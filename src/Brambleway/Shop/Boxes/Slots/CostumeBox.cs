/*
 * Holds the weights that decide how readily a costume of each grade is drawn.
 */
namespace Brambleway;

public static class CostumeBox
{
    /// <summary>The weight of a costume by its grade.</summary>
    public sealed record Settings(int NormalProbability = 1, int RareProbability = 14, int UniqueProbability = 5)
    {
        /// <summary>
        /// Grades other than unique and rare get the normal weight.
        /// </summary>
        public int ProbabilityOf(Grade grade) => grade switch
        {
            Grade.Unique => UniqueProbability,
            Grade.Rare => RareProbability,
            _ => NormalProbability,
        };
    }
}
